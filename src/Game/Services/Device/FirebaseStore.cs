/*
 * Holds one component that writes scores to a document store and traces what is in it. Instance
 * creates the component, and db falls back to a folder store if initialize was not called first.
 * Both public write methods go through the private write; when the store then reports a change in
 * rankList, userListener fetches that list and show traces one entry. The component listens to one
 * store at a time and stops when it is destroyed.
 */
using System.Text.Json;
using Engine.Hosting;

namespace Fernhoof.Services;

/// <summary>Keeps trial scores as documents and writes to the log what is stored. For people who work on the game.</summary>
public class FirebaseStore : Component
{
    private const string RankList = "rankList";
    private const string Countries = "country";

    private static FirebaseStore? m_instance;

    private IDocumentStore? m_db;

    /// <summary>Created on first use; it stays through all scene changes.</summary>
    public static FirebaseStore Instance
    {
        get
        {
            // Asks IsAlive and not just for null, because the field still refers to the component
            // after it was destroyed; a new one is made then.
            if (m_instance.IsAlive())
                return m_instance;

            var owner = new SceneObject("FirebaseStore");
            m_instance = owner.AddComponent<FirebaseStore>();
            Engine.Objects.World.Current.Add(owner);
            Engine.Objects.World.KeepOnSceneChange(owner);
            return m_instance;
        }
    }

    /// <summary>The store; the player's folder of documents unless another one was given.</summary>
    public IDocumentStore db
    {
        get
        {
            if (m_db is null)
                initialize(new FolderDocuments(Path.Combine(AppInfo.DataFolder, "documents")));
            return m_db!;
        }
    }

    public void initialize(IDocumentStore store)
    {
        // Must come before m_db is replaced: afterwards the old store is out of reach here, and
        // its changes would still call userListener.
        stopListening();
        m_db = store;
        m_db.Changed += userListener;
    }

    /// <summary>
    /// The document's name is fixed, so each call replaces the score that the call before it
    /// stored.
    /// </summary>
    public void writeFireStore(string userId, string userName, string country, string url, int type, long score) => write(
        RankList,
        "user",
        new User { Id = userId, Name = userName, Country = country, Url = url, ScoreType = type, Score = score, Time = Clock.Current.Now.Ticks },
        "Added data to the user document.");

    /// <summary>
    /// The country is the document's name: a second score for the same country replaces the first.
    /// </summary>
    public void writeFireStoreCountry(string country, long score) => write(
        Countries, country, new Nation { Country = country, Score = score, Time = Clock.Current.Now.Ticks }, "Added data to country collection.");

    public void readFireStore() => db.getAll(RankList, documents =>
    {
        foreach (var (id, text) in documents)
        {
            Log.Trace($"User: {id}");
            // A text that gives no user is skipped after its name was traced, and the loop goes on
            // with the next.
            if (read(text) is not { } user)
                continue;

            Log.Trace($"UserId: {user.Id}");
            Log.Trace($"UserName: {user.Name}");
            Log.Trace(FormattableString.Invariant($"UserScore: {user.Score}"));
        }

        Log.Trace("Read all data from the users collection.");
    });

    protected override void OnDestroyed() => stopListening();

    /// <summary>Shows the oldest score after each change.</summary>
    private void userListener(string collection)
    {
        // Changes to the country collection are passed over, since show looks for users.
        if (collection == RankList)
            db.getAll(RankList, show);
    }

    private static void show(IReadOnlyDictionary<string, string> documents)
    {
        // Ticks grow with time, so the lowest Time is the oldest score: of 300, 100 and 200 it
        // takes 100. Texts that give no user are filtered out first, so MinBy can read Time
        // without a null check.
        var (id, text) = documents.Where(static document => read(document.Value) is not null).MinBy(static document => read(document.Value)!.Time);
        if (id is null)
            return;

        Log.Trace($"Document data for {id} document:");
        // Goes through the text as plain JSON and not as a User, so stored fields that User lacks
        // are traced too.
        foreach (JsonProperty field in JsonSerializer.Deserialize<JsonElement>(text).EnumerateObject())
            Log.Trace($"{field.Name}: {field.Value}");
    }

    /// <summary>
    /// The confirmation is traced when the store answers, not when this method returns.
    /// </summary>
    private void write(string collection, string document, object record, string confirmation) =>
        db.set(collection, document, RecordSerializer.ToJson(record), () => Log.Trace(confirmation));

    private static User? read(string text) => JsonHelper.fromJson<User>(text);

    private void stopListening()
    {
        if (m_db is not null)
            m_db.Changed -= userListener;
    }

    public class User
    {
        public string Id = "";
        public string Name = "";
        public string Country = "";
        public string Url = "";
        public int ScoreType;
        public long Score;
        /// <summary>
        /// Clock time in ticks of 100 nanoseconds, set at writing; show picks its entry by it.
        /// </summary>
        public long Time;
    }

    public class Nation
    {
        public string Country = "";
        public long Score;
        public long Time;
    }
}
