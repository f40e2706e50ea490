using System.Buffers.Binary;

namespace Game.App;

/// <summary>
/// Downloads changed content from the server: while the game loads, and later what needs the player's consent. Call <see cref="Init"/>,
/// subscribe and start; every run ends with exactly one event, a finish or a failure.
/// </summary>
public sealed partial class HotfixManager : SingletonData<HotfixManager>
{
    /// <summary>The name of the file that stores the version whose in-game files are complete.</summary>
    internal const string InGameMarker = "InGame";

    private readonly Dictionary<Type, StateBase> allState = [];

    public event Action? hotFixFailEvent;

    /// <summary>Also raised when there was nothing to download.</summary>
    public event Action? hotFixFinishEvent;

    /// <summary>Gets the bytes so far, and the total.</summary>
    public event Action<long, long>? hotFixDownloadEvent;

    public PatchManifest StreamingAssetManifest { get; private set; } = new();

    public PatchManifest WebPatchManifest { get; private set; } = new();

    public PatchManifest PersistantManifest { get; private set; } = new();

    public List<PatchElement> NeedDownloadList { get; internal set; } = [];

    public List<PatchElement> InGameDownloadList { get; internal set; } = [];

    /// <summary>Bytes that wait for the player's consent.</summary>
    public long InGameDownloadSize { get; internal set; }

    public byte[]? WebPatchDatas { get; internal set; }

    public byte[]? WebBundleRelationDatas { get; internal set; }

    public StateBase? curState { get; private set; }

    /// <summary>The reason of the last failure.</summary>
    public HotfixTrouble Trouble { get; private set; }

    public void Init()
    {
        RegisterState(typeof(Hotfix_Step1_LoadStreamingVersion));
        RegisterState(typeof(Hotfix_Step2_DownloadWebManifest));
        RegisterState(typeof(Hotfix_Step3_GetInGameDownloadList));
        RegisterState(typeof(Hotfix_Step4_CheckNeedHotfix));
        RegisterState(typeof(Hotfix_Step5_GetDownloadList));
        RegisterState(typeof(Hotfix_Step6_StartDownload));
        RegisterState(typeof(Hotfix_Finish));
    }

    public void StartHotfixProcedure()
    {
        InGameDownloadSize = 0;
        EnterState(typeof(Hotfix_Step1_LoadStreamingVersion));
    }

    public void StartInGameDownload()
    {
        if (InGameDownloadSize == 0)
            Log.Error("InGameDownloadSize == 0,请检查大小");
        else
            EnterState(typeof(Hotfix_Step5_GetDownloadList), EBundlePos.ingame);
    }

    /// <summary>Ends the run without an event. Downloaded files are kept for the next one.</summary>
    public void Stop() => curState?.OnExit();

    public void RegisterState(Type type) => allState[type] = (StateBase)Activator.CreateInstance(type)!;

    public void EnterState(Type type, params object?[]? args)
    {
        if (Find(type) is not { } next)
            return;

        curState?.OnExit();
        Log.Info(curState == null ? $"FSM Enter:{next}" : $"FSM Exit:{curState} ,Enter:{next}");
        curState = next;
        next.OnEnter(args);
    }

    public string GetWebDownloadURL(string fileName) =>
        $"{FileUtils.Instance.cloudAssetPath.TrimEnd('/')}/{string.Join('/', fileName.Split('/').Select(Uri.EscapeDataString))}";

    public bool CheckInGameDownloadFinish()
    {
        var marker = PathTool.MakePersistentLoadPath(InGameMarker);
        if (!File.Exists(marker) || !BinaryPrimitives.TryReadInt32LittleEndian(File.ReadAllBytes(marker), out var version)
            || version != GetWebVersion())
            return false;

        InGameDownloadSize = 0;
        return true;
    }

    public void SaveInGameFinish()
    {
        using var marker = new BinaryWriter(File.Create(PathTool.MakePersistentLoadPath(InGameMarker)));
        marker.Write(GetWebVersion());
    }

    public void Fail(HotfixTrouble trouble = HotfixTrouble.Network)
    {
        Trouble = trouble;
        hotFixFailEvent?.Invoke();
    }

    public void Finish() => hotFixFinishEvent?.Invoke();

    public void Download(long curSize, long totalSize) => hotFixDownloadEvent?.Invoke(curSize, totalSize);

    public int GetStreamingVersion() => StreamingAssetManifest.Version;

    public int GetWebVersion() => WebPatchManifest.Version;

    public void SetStreamingManifest(byte[] bytes) => StreamingAssetManifest.Parse(bytes);

    public void SetPersistantManifest(byte[] bytes) => PersistantManifest.Parse(bytes);

    public void SetWebManifest(byte[] bytes) => WebPatchManifest.Parse(bytes);

    public IReadOnlyDictionary<string, PatchElement> GetWebPatchFileList() => WebPatchManifest.Elements;

    protected override void OnInit() { }

    private StateBase? Find(Type type)
    {
        if (!allState.TryGetValue(type, out var state))
            Log.Error($"FSMManager EnterState Error,state:{type.Name} not exist");
        return state;
    }
}
