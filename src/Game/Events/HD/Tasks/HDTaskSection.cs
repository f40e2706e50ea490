using HDCommonUI;

namespace Game.Events;

/// <summary>Tasks that pay the event's points.</summary>
public sealed class HDTaskSection : HDSection
{
    /// <summary>The kind of task page that orders its tasks by the chests to open and their number.</summary>
    private const int ByChests = 6;

    public override string Module => HDModule.Task;

    public override void Read(HDContentConfig config, Dictionary<string, object?>? parameters) =>
        config.tasks = parameters.objectDictValueByDict<HDTaskConfig>("task");

    public override void Load(HDContentData content, Dictionary<string, object?>? saved)
    {
        content.tasks = content.LoadTable<HDTaskConfig, HDTaskData>(saved, "task", content.config.tasks);
        content.taskList = [.. content.tasks.Values];
    }

    public override void Bind(HDContentData content) =>
        content.taskList.ForEach(task => (task.parent, task.Owner) = (content, content.parent));

    // Also forgets the day that was counted last: a run may begin on a day that the previous run has counted.
    public override void Reset(HDContentData content, int maxStage) =>
        content.taskList.ForEach(static task => task.reset(cleanLastLoginTime: true));

    public override bool Tick(HDContentData content, int ntpTime) => content.taskList.Count(task => task.updateByNTPTime(ntpTime)) > 0;

    public override IEnumerable<IGoal> Goals(HDContentData content) =>
        content.parent.TaskPayCondition?.Invoke() == false ? [] : content.taskList;

    public override EventPage MakePage(HDData data)
    {
        var look = data.appearance;
        var item = look.taskNodeName is "" ? $"HDTaskNode{look.taskNodeType}" : look.taskNodeName;
        var page = PageNamed(data, item) ?? HDTaskNode.CreateInstance()!;
        if (page is not EventTaskPage tasks)
            return page;

        if (look.taskNodeType == ByChests)
            tasks.Order = static task => task.config.list[0].chestId.FirstOrDefault(-1) + 100 * (int)task.config.list[0].count;
        if (data.config.exchange.count > 0 && tasks.Below.Count == 0) // a page may have its own row for it
        {
            tasks.Above.Add(EventRow.Heading("密钥任务"));
            tasks.Below.Add(EventRow.Heading("密钥购买"));
            tasks.Below.Add(EventRow.Of<HDExchangeNode>(HDExchangeNode.URL, row => row.reload(EducationUI.EducationNode.Instance!, data)));
        }

        return page;
    }
}

/// <summary>A task of a common event.</summary>
public sealed class HDTaskData : ChainedTask
{
    private const int TicketsWithMatches = 6;

    public HDContentData parent { get; internal set; } = null!;

    public override string redPointKey => $"{parent.redPointKey}Task{id}";

    public override string TabKey => parent.TaskBadgeKey;

    /// <summary>What it pays besides its points: matches for crackers come with trial tickets.</summary>
    public SimpleRewardListConfig Extra => parent.config.containSf
        ? [new SimpleRewardConfig(SimpleRewardType.GetResource, Resource.GetTrialEnergy, TicketsWithMatches)]
        : [];

    /// <summary>Where there are no points, a task pays the row of the table "reward" that has its place.</summary>
    protected override SimpleRewardListConfig Goods =>
        Owner.resourceType > 0 ? [.. base.Goods, .. Extra] : parent.rewardList[parent.taskList.IndexOf(this)].config.free;

    public override void ClaimThrough(EducationData hub)
    {
        if (IsReady && Extra is { count: > 0 } extra)
            hub.GiveOfEvent(parent.parent, extra);
        base.ClaimThrough(hub);
    }
}

partial class HDContentConfig
{
    /// <summary>The ids of the events whose contents need no tasks.</summary>
    public static readonly IReadOnlyList<int> noTaskHdList = [8, 9, 12, 13, 18];

    public Dictionary<int, HDTaskConfig> tasks { get; internal set; } = [];

    public void checkTask(int parentId)
    {
        if (tasks.Count == 0 && !noTaskHdList.Contains(parentId))
            Log.Error($"活动{parentId}任务内容丢失，请尝试生成活动配置（Tools -> CSV转json -> 活动配置)");
    }
}

partial class HDContentData
{
    public Dictionary<int, HDTaskData> tasks { get; internal set; } = [];

    public List<HDTaskData> taskList { get; internal set; } = [];

    public string redPointTaskTabKey => redPointKey + "TaskTab";

    /// <summary>
    /// The key of the badge that finished tasks light. On a dice board without a task tab, it belongs to the button for the
    /// tasks.
    /// </summary>
    internal string TaskBadgeKey => parent.activeModule is [HDModule.Dice] ? RedPointKey.ZQHDTask : redPointTaskTabKey;
}
