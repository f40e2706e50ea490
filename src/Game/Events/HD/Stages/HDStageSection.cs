namespace Game.Events;

/// <summary>Rewards for totals of points. They have no tab: the page of another module shows them and lights their badges.</summary>
public sealed class HDStageSection : HDSection
{
    public override string Module => "stage";

    public override void Read(HDContentConfig config, Dictionary<string, object?>? parameters) =>
        config.stages = parameters.objectDictValueByDict<HDStageConfig>(Module);

    public override void Load(HDContentData content, Dictionary<string, object?>? saved)
    {
        content.stages = content.LoadTable<HDStageConfig, HDStageData>(saved, Module, content.config.stages);
        content.stageList = [.. content.stages.Values];
    }

    public override void Reset(HDContentData content, int maxStage) => content.stageList.ForEach(static stage => stage.reset());

    public override IEnumerable<IGoal> Goals(HDContentData content) => content.stageList;

    public override void PointsChanged(HDContentData content) =>
        content.stageList.ForEach(stage => stage.unlock(content.parent.totalHdPoint));
}

partial class HDContentConfig
{
    public Dictionary<int, HDStageConfig> stages { get; internal set; } = [];

    public List<HDStageConfig> stageList => stages.ById();
}

partial class HDContentData
{
    public Dictionary<int, HDStageData> stages { get; internal set; } = [];

    public List<HDStageData> stageList { get; internal set; } = [];
}
