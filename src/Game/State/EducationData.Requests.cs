using Messages;

namespace Game.State;

/// <summary>
/// The hub's calls to the server: one combined query after the start, to which each feature adds a key, and single calls later.
/// </summary>
partial class EducationData
{
    private readonly Dictionary<string, Action<AllGetResp>> sectionReaders = [];

    /// <summary>Raised when the player's own shared counters have arrived.</summary>
    public event Action? allInteractGetSuccEvent;

    public AllGetQuery allGetQuery { get; private set; } = new();

    /// <summary>The player's counters that others can read, such as the shields of his house.</summary>
    public AllInteractGetModel allInteractGetModel { get; private set; } = new();

    /// <summary>Whether the server has told them since the start.</summary>
    private bool hasInteractions;

    /// <summary>What the features have begun, which ends with the hub.</summary>
    private Scope Scope { get; } = new();

    private static void SendUnlessOut(HttpRequest? request)
    {
        if (request is { status: not HttpStatus.Send })
            request.request();
    }

    /// <summary>Adds a key of <see cref="AllGet"/> to the combined query. Sections are read in the order of their keys.</summary>
    private void AskAtStart(string key, Action<AllGetResp> read)
    {
        allGetQuery.Keys.Add(key);
        sectionReaders[key] = read;
    }

    /// <summary>Calls the handler for each success of a call, for as long as the hub runs.</summary>
    private void OnAnswer<T>(T? request, Action<T> read) where T : HttpRequest =>
        Scope.Listen(request, it => it.requestSuccEvent += _ => read(it));

    /// <summary>Calls the handler for each refusal of a call, and each time that it got no answer.</summary>
    private void OnFailure<T>(T? request, Action<T> read) where T : HttpRequest =>
        Scope.Listen(request, it => it.requestFailEvent += _ => read(it));

    private void startAll()
    {
        (allGetQuery, hasInteractions) = (new AllGetQuery(), false);
        var http = HttpUtils.Instance;
        OnAnswer(http?.allGetRequest, allGetRequest_RequestSuccEvent);
        OnAnswer(http?.allInteractGetRequest, request =>
        {
            // An answer about another player belongs to the window that asked.
            if (request.body.UserId != accountData?.userId)
                return;

            allInteractGetModel = request.answer.Data ?? new();
            allInteractGetSuccEvent?.Invoke();
        });
        OnAnswer(http?.allInteractSetRequest, request =>
        {
            if (request.answer.Data.TryGetValue(accountData?.userId ?? "", out var own))
                allInteractGetModel = own;
            friends.ShareShields(); // they may have changed meanwhile
        });
    }

    private void startAllByRequest()
    {
        if (allGetQuery.Keys.Count > 0)
            HttpUtils.Instance?.allGetRequest.request(allGetQuery);
    }

    private void allGetRequest_RequestSuccEvent(AllGetHttpRequest request)
    {
        foreach (var key in request.body.Data.Keys)
            sectionReaders.GetValueOrDefault(key)?.Invoke(request.answer);
        (allInteractGetModel, hasInteractions) = (request.answer.InteractGetModel ?? new(), true);
        friends.ShareShields();
    }
}
