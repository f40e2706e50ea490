namespace Game.Events;

/// <summary>A board round which the event's points, its dice, move a piece.</summary>
public sealed class HDDiceSection : HDSection
{
    /// <summary>The package with what both dice boards share.</summary>
    public const string Package = "DiceUI";

    public override string Module => HDModule.Dice;

    public override void Read(HDContentConfig config, Dictionary<string, object?>? parameters) => config.ReadDice(parameters);

    public override void Load(HDContentData content, Dictionary<string, object?>? saved) => content.reloadDiceByData(saved);

    public override void Save(HDContentData content)
    {
        if (HasBoard(content))
            content.saveDice();
    }

    public override void Reset(HDContentData content, int maxStage) => content.resetDice(maxStage);

    public override bool Tick(HDContentData content, int ntpTime) =>
        HasBoard(content) && content.freeLimit.updateByNtpTime(ntpTime) | content.rollLimit.updateByNtpTime(ntpTime);

    public override void Start(EducationData hub, Scope scope) =>
        hub.hdDataRoot!.dataList.ForEach(data => data.currData?.reloadContent(hub.chapterData?.maxStage ?? 0));

    public override void Watch(HDBadges badges, HDContentData content)
    {
        // With a task tab, the free die is thrown on the board. Without one, it is given in the window of the tasks, whose button
        // has a badge.
        var hasTaskTab = content.parent.activeModule.Contains(HDModule.Task);
        var board = badges.Add(content.redPointDiceTabKey, under: content.redPointKey)
            .Dot(() => content.parent.hdPoint > 0 || hasTaskTab && content.OffersFreeThrow
                || content.stageList.Exists(static stage => stage.IsReady))
            .On(content.parent, (it, rule) => it.changeCountAction += rule.Check)
            .On(content.freeLimit, (it, rule) => it.updateCountEvent += rule.Check);
        content.stageList.ForEach(stage => board.On(stage, (it, rule) => it.claimAction += rule.Check));
        if (hasTaskTab)
            return;

        badges.Add(RedPointKey.ZQHDTask, under: content.redPointKey)
            .Dot(() => content.freeLimit.remainCount > 0)
            .Locked(() => content.HasDiceSupplyEnded)
            .On(content.freeLimit, (it, rule) => it.updateCountEvent += rule.Check);
    }

    public override EventPage? MakePage(HDData data) => PageNamed(data, "SpHDDiceNode") ?? PageNamed(data, "ZQHDDiceNode");

    private static bool HasBoard(HDContentData content) => content.diceMapList.Count > 0;
}
