/**
 * One entry for each version of the database, applied in order. Never change an entry that has been
 * released. A missing text is stored as '', so that the API can return it as it is.
 */
export const schema = [
  `
  CREATE TABLE schools (
    id TEXT PRIMARY KEY,
    code TEXT NOT NULL UNIQUE COLLATE NOCASE,
    name TEXT NOT NULL,
    accountType TEXT NOT NULL,
    isTest INTEGER NOT NULL,
    version INTEGER NOT NULL DEFAULT 1,
    settings TEXT NOT NULL
  ) STRICT;

  CREATE TABLE users (
    id TEXT PRIMARY KEY,
    schoolId TEXT NOT NULL REFERENCES schools,
    role TEXT NOT NULL,
    name TEXT NOT NULL,
    email TEXT NOT NULL COLLATE NOCASE,
    passwordHash TEXT NOT NULL DEFAULT '',
    pinHash TEXT NOT NULL DEFAULT '',
    active INTEGER NOT NULL DEFAULT 1,
    mfaRequired INTEGER NOT NULL DEFAULT 0,
    mfaSecret TEXT NOT NULL DEFAULT '',
    -- The time step of the last authenticator code that was accepted, so that none works twice.
    mfaStep INTEGER NOT NULL DEFAULT 0,
    createdAt TEXT NOT NULL,
    profile TEXT NOT NULL DEFAULT '{}'
  ) STRICT;
  CREATE UNIQUE INDEX usersByEmail ON users (schoolId, email) WHERE email <> '';

  CREATE TABLE classes (
    id TEXT PRIMARY KEY,
    schoolId TEXT NOT NULL REFERENCES schools,
    name TEXT NOT NULL,
    grade INTEGER NOT NULL,
    teacherId TEXT NOT NULL,
    year TEXT NOT NULL
  ) STRICT;

  CREATE TABLE memberships (
    classId TEXT NOT NULL REFERENCES classes ON DELETE CASCADE,
    userId TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
    PRIMARY KEY (classId, userId)
  ) STRICT, WITHOUT ROWID;
  CREATE INDEX membershipsByUser ON memberships (userId);

  CREATE TABLE guardians (
    parentId TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
    childId TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
    PRIMARY KEY (parentId, childId)
  ) STRICT, WITHOUT ROWID;
  CREATE INDEX guardiansByChild ON guardians (childId);

  CREATE TABLE sessions (
    id TEXT PRIMARY KEY,
    tokenHash TEXT NOT NULL UNIQUE,
    userId TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
    device TEXT NOT NULL,
    mfaPending INTEGER NOT NULL,
    mfaSecret TEXT NOT NULL DEFAULT '',
    createdAt TEXT NOT NULL,
    expiresAt TEXT NOT NULL
  ) STRICT;
  CREATE INDEX sessionsByUser ON sessions (userId);

  -- One-time links for signing in or resetting a password.
  CREATE TABLE links (
    tokenHash TEXT PRIMARY KEY,
    userId TEXT NOT NULL,
    purpose TEXT NOT NULL,
    expiresAt TEXT NOT NULL
  ) STRICT;

  CREATE TABLE records (
    id TEXT PRIMARY KEY,
    schoolId TEXT NOT NULL REFERENCES schools,
    kind TEXT NOT NULL,
    classId TEXT NOT NULL DEFAULT '',
    studentId TEXT NOT NULL DEFAULT '',
    ownerId TEXT NOT NULL,
    status TEXT NOT NULL,
    version INTEGER NOT NULL DEFAULT 1,
    createdAt TEXT NOT NULL,
    archived INTEGER NOT NULL DEFAULT 0,
    demo INTEGER NOT NULL DEFAULT 0,
    data TEXT NOT NULL
  ) STRICT;
  CREATE INDEX recordsByKind ON records (schoolId, kind, archived, createdAt);

  CREATE TABLE revisions (
    recordId TEXT NOT NULL REFERENCES records ON DELETE CASCADE,
    version INTEGER NOT NULL,
    actor TEXT NOT NULL,
    reason TEXT NOT NULL,
    createdAt TEXT NOT NULL,
    status TEXT NOT NULL,
    data TEXT NOT NULL,
    PRIMARY KEY (recordId, version)
  ) STRICT, WITHOUT ROWID;

  CREATE TABLE documents (
    schoolId TEXT NOT NULL REFERENCES schools,
    collection TEXT NOT NULL,
    id TEXT NOT NULL,
    ownerId TEXT NOT NULL,
    version INTEGER NOT NULL DEFAULT 1,
    createdAt TEXT NOT NULL,
    updatedAt TEXT NOT NULL,
    data TEXT NOT NULL,
    PRIMARY KEY (schoolId, collection, id)
  ) STRICT;
  CREATE INDEX documentsByOwner ON documents (schoolId, collection, ownerId);

  -- Responses to successful writes. A repeated request gets the stored response.
  CREATE TABLE operations (
    userId TEXT NOT NULL,
    address TEXT NOT NULL,
    requestId TEXT NOT NULL,
    bodyHash TEXT NOT NULL,
    answer TEXT NOT NULL,
    createdAt TEXT NOT NULL,
    PRIMARY KEY (userId, address, requestId)
  ) STRICT, WITHOUT ROWID;

  CREATE TABLE mails (
    id INTEGER PRIMARY KEY,
    recipient TEXT NOT NULL,
    subject TEXT NOT NULL,
    text TEXT NOT NULL,
    createdAt TEXT NOT NULL,
    sentAt TEXT NOT NULL DEFAULT ''
  ) STRICT;
  `,
  `
  -- 1 until a user changes a generated document of the demo school.
  ALTER TABLE documents ADD COLUMN demo INTEGER NOT NULL DEFAULT 0;
  `,
  `
  CREATE TABLE activity (
    schoolId TEXT NOT NULL REFERENCES schools,
    day TEXT NOT NULL,
    userId TEXT NOT NULL,
    category TEXT NOT NULL,
    -- 1 for the demo school's generated activity.
    demo INTEGER NOT NULL,
    actions INTEGER NOT NULL,
    PRIMARY KEY (schoolId, day, userId, category, demo)
  ) STRICT, WITHOUT ROWID;
  `,
  `
  -- A school has thousands of results, but reads only those of one answer sheet.
  UPDATE documents SET ownerId = json_extract(data, '$.sheetId')
  WHERE collection = 'sheetResults';
  `,
  `
  CREATE TABLE audit (
    id INTEGER PRIMARY KEY,
    schoolId TEXT NOT NULL REFERENCES schools,
    createdAt TEXT NOT NULL,
    -- The author's name at that time; empty if the server did it by itself.
    actor TEXT NOT NULL,
    action TEXT NOT NULL,
    entityId TEXT NOT NULL
  ) STRICT;
  CREATE INDEX auditBySchool ON audit (schoolId, id);
  `,
  `
  -- Users who want a learning space of their own but have not confirmed their address yet.
  CREATE TABLE registrations (
    tokenHash TEXT PRIMARY KEY,
    name TEXT NOT NULL,
    email TEXT NOT NULL COLLATE NOCASE,
    passwordHash TEXT NOT NULL,
    accountType TEXT NOT NULL,
    createdAt TEXT NOT NULL,
    -- The code of the space, once it exists.
    schoolCode TEXT NOT NULL DEFAULT ''
  ) STRICT;
  `,
  `
  -- Networks of schools and school authorities.
  CREATE TABLE organizations (
    id TEXT PRIMARY KEY,
    name TEXT NOT NULL,
    isTest INTEGER NOT NULL
  ) STRICT;

  -- Whether each school shares its figures; PENDING until it decides.
  CREATE TABLE sharings (
    organizationId TEXT NOT NULL REFERENCES organizations,
    schoolId TEXT NOT NULL REFERENCES schools ON DELETE CASCADE,
    status TEXT NOT NULL,
    -- The reason that the organization gave.
    reason TEXT NOT NULL,
    version INTEGER NOT NULL DEFAULT 1,
    PRIMARY KEY (organizationId, schoolId)
  ) STRICT;
  CREATE INDEX sharingsBySchool ON sharings (schoolId);

  -- The users who may see an organization's figures.
  CREATE TABLE operators (
    organizationId TEXT NOT NULL REFERENCES organizations,
    userId TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
    active INTEGER NOT NULL,
    version INTEGER NOT NULL DEFAULT 1,
    PRIMARY KEY (organizationId, userId)
  ) STRICT;
  CREATE INDEX operatorsByUser ON operators (userId);

  -- A log of who changed a school's sharing or a user's access, and why. Entries never change.
  CREATE TABLE networkDecisions (
    id INTEGER PRIMARY KEY,
    organizationId TEXT NOT NULL REFERENCES organizations,
    createdAt TEXT NOT NULL,
    actorId TEXT NOT NULL,
    subjectId TEXT NOT NULL,
    decision TEXT NOT NULL,
    reason TEXT NOT NULL
  ) STRICT;
  `,
  `
  -- What the platform sells.
  CREATE TABLE plans (
    id TEXT PRIMARY KEY,
    data TEXT NOT NULL
  ) STRICT;

  -- The plan of each client that has one.
  CREATE TABLE subscriptions (
    schoolId TEXT PRIMARY KEY REFERENCES schools ON DELETE CASCADE,
    planId TEXT NOT NULL REFERENCES plans,
    paidUntil TEXT NOT NULL DEFAULT ''
  ) STRICT;
  `,
  `
  -- Settings made by the platform's operators, separate for real schools and test schools.
  CREATE TABLE platformSettings (
    name TEXT NOT NULL,
    scope TEXT NOT NULL,
    version INTEGER NOT NULL,
    data TEXT NOT NULL,
    PRIMARY KEY (name, scope)
  ) STRICT, WITHOUT ROWID;
  `,
  `
  -- Messages from visitors of the public pages to the platform's owner.
  CREATE TABLE leads (
    id TEXT PRIMARY KEY,
    reference TEXT NOT NULL UNIQUE,
    status TEXT NOT NULL,
    version INTEGER NOT NULL DEFAULT 1,
    createdAt TEXT NOT NULL,
    -- When it was closed.
    closedAt TEXT NOT NULL DEFAULT '',
    data TEXT NOT NULL
  ) STRICT;

  CREATE TABLE leadReplies (
    id TEXT PRIMARY KEY,
    leadId TEXT NOT NULL REFERENCES leads ON DELETE CASCADE,
    authorId TEXT NOT NULL,
    message TEXT NOT NULL,
    createdAt TEXT NOT NULL
  ) STRICT;
  CREATE INDEX leadRepliesByLead ON leadReplies (leadId);
  `,
  `
  -- Sponsored campaigns. Only test schools see the test campaigns.
  CREATE TABLE campaigns (
    id TEXT PRIMARY KEY,
    isTest INTEGER NOT NULL,
    version INTEGER NOT NULL,
    createdAt TEXT NOT NULL,
    data TEXT NOT NULL
  ) STRICT;

  CREATE TABLE campaignMedia (
    campaignId TEXT NOT NULL REFERENCES campaigns ON DELETE CASCADE,
    kind TEXT NOT NULL,
    type TEXT NOT NULL,
    bytes BLOB NOT NULL,
    PRIMARY KEY (campaignId, kind)
  ) STRICT;

  CREATE TABLE campaignReports (
    id TEXT PRIMARY KEY,
    campaignId TEXT NOT NULL REFERENCES campaigns ON DELETE CASCADE,
    userId TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
    version INTEGER NOT NULL,
    category TEXT NOT NULL,
    createdAt TEXT NOT NULL,
    status TEXT NOT NULL DEFAULT 'OPEN',
    note TEXT NOT NULL DEFAULT '',
    -- A user who reports the same again adds no second report.
    UNIQUE (campaignId, userId, version, category)
  ) STRICT;
  `,
  `
  -- Earlier versions stored these responses unencrypted.
  DELETE FROM operations;
  ALTER TABLE operations ADD COLUMN conversationId TEXT NOT NULL DEFAULT '';
  `,
  `
  -- 1 if a contract was won before the message was closed. Such a message is never deleted.
  ALTER TABLE leads ADD COLUMN hasContract INTEGER NOT NULL DEFAULT 0;
  UPDATE leads SET hasContract = 1 WHERE status = 'CLOSED' AND closedAt = '';
  `,
  `
  -- No screen showed reports of the assistant's answers, so turn them into tickets.
  INSERT INTO records (id, schoolId, kind, ownerId, status, createdAt, data)
  SELECT documents.id, schoolId, 'tickets', ownerId, 'OPEN', createdAt, json_object(
    'title', 'Odpowiedź asystenta', 'category', 'Problem',
    'content', substr(concat_ws(char(10, 10), data ->> 'note', data ->> 'question', data ->> 'text'), 1, 8000))
  FROM documents JOIN schools ON schools.id = schoolId
  WHERE collection = 'assistantReports' AND accountType = 'SCHOOL';
  DELETE FROM documents WHERE collection = 'assistantReports';
  `,
  `
  -- Families read the records of their children, and teachers those of some classes.
  CREATE INDEX recordsByPupil ON records (schoolId, kind, studentId, createdAt);
  CREATE INDEX recordsByClass ON records (schoolId, kind, classId, createdAt);
  -- Visitors with a link have no school.
  CREATE INDEX documentsById ON documents (collection, id);
  `,
];
