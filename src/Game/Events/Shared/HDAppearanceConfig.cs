namespace Game.Events;

/// <summary>
/// How a live event looks. It is read from a protobuf message or from JSON; what is left out gets a default value.
/// </summary>
partial class HDAppearanceConfig : NSConfigObject
{
    /// <summary>
    /// The default titles of the tabs. Each module's tab has a field named after it: "task" has <c>taskTitle</c>.
    /// </summary>
    private static readonly (string Module, string Title)[] UsualTitles =
    [
        ("task", "任务"), ("majorReward", "领取奖励"), ("reward", "兑换奖励"), ("roulette", "开启红包"), ("springFestival", "爆竹迎春"),
        ("dice", "踏春奖励"), ("bwhd", "兑换奖励"), ("paid", "充值回馈"), ("trial", "试炼挑战"), ("store", "购买礼包"),
        ("chest", "抽奖"), ("circle", "抽奖"), ("bingo", "抽奖"), ("ability", "秘籍"),
    ];

    /// <summary>Modules whose tab is called the same in every event.</summary>
    private static readonly (string Module, string Title)[] FixedTitles =
        [(HDModule.Exchange, "兑换"), (HDModule.Pack, "礼包"), (HDModule.Rank, "排行")];

    /// <summary>The title of each module's tab; null before <see cref="reload"/>.</summary>
    public Dictionary<string, string>? titleDict { get; private set; }

    /// <summary>The picture in the event's window.</summary>
    public string bannerUrl => $"ui://HDCommonUI/Banner{BannerBg}";

    /// <summary>The picture in the list of events.</summary>
    public string entryUrl => $"ui://HDCommonUI/Bg{BannerBg}";

    public int bannerBg => BannerBg;
    public string slogan => Slogan;
    public string packageName => PackageName;
    public int taskNodeType => TaskNodeType;
    public string taskNodeName => TaskNodeName;
    public int rouletteNodeType => RouletteNodeType;
    public string taskTitle => TaskTitle;
    public string rewardTitle => RewardTitle;

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        BannerBg = parameters.intValue("bannerBg");
        TaskNodeType = parameters.intValue("taskNodeType", 1);
        StoreNodeType = parameters.intValue("storeNodeType", 1);
        RouletteNodeType = parameters.intValue("rouletteNodeType", 1);
        foreach (var field in Descriptor.Fields.InDeclarationOrder())
        {
            if (field.FieldType == Google.Protobuf.Reflection.FieldType.String && parameters.stringValue(field.Name, null) is { } text)
                field.Accessor.SetValue(this, text);
        }

        reload();
    }

    public void reload()
    {
        if (!HasPackageName)
            PackageName = "HDUI";
        if (!HasTaskNodeType)
            TaskNodeType = 1;
        if (!HasStoreNodeType)
            StoreNodeType = 1;
        if (!HasRouletteNodeType)
            RouletteNodeType = 1;

        titleDict = FixedTitles.ToDictionary(static one => one.Module, static one => one.Title);
        foreach (var (module, usual) in UsualTitles)
        {
            var title = Descriptor.FindFieldByName(module + "Title").Accessor;
            if (!title.HasValue(this))
                title.SetValue(this, LocalizedUtils.StringForKey(usual));
            titleDict[module] = (string)title.GetValue(this);
        }
    }
}
