using EducationUI;

namespace CommonUI;

/// <summary>Tells in words what a reward is and does. It is as high as its text.</summary>
// TODO: common screens - the kinds that ItemNode can't show yet; equipment - skills, caps and sets on the pages "weapon" and "equipment"
public partial class ItemDetailInfoNode
{
    private const string Faint = "#B7A88F", Highlight = "#FF6600";

    /// <summary>The name of what it describes.</summary>
    public string objName { get; private set; } = "";

    public void reload(EducationNode educationNode, SimpleRewardConfig cfg)
    {
        var thing = cfg.luckyBox?.rewardObjectConfig ?? cfg.objectConfig;
        var (name, desc) = (LocalizedUtils.StringForKey(thing?.Title), LocalizedUtils.StringForKey(thing?.Desc));
        (objName, descLabel.Text) = cfg.rewardType switch
        {
            SimpleRewardType.Equipment or SimpleRewardType.EquipmentInstance or SimpleRewardType.EquipmentTryUse when cfg.equipmentData is { } data =>
                (data.name, Describe(data.config, cfg.equipmentInstance)),
            SimpleRewardType.EquipmentChip when cfg.equipmentData is { } data => (data.chipName, DescribeChips(data, cfg.counts)),
            SimpleRewardType.Resource when cfg.rewardId == Resource.Honor => (name, DescribeHonor(educationNode.mainData)),
            SimpleRewardType.Book when educationNode.mainData.bookDataRoot.getData(cfg.rewardId) is { } book => (book.name, Describe(book)),
            SimpleRewardType.GetProp => (name, desc + "\n" + LocalizedUtils.StringForKey("获得后可在邮箱中使用")),
            SimpleRewardType.GetResource => (name, desc + "\n" + LocalizedUtils.StringForKey("获得后可在邮箱领取")),
            SimpleRewardType.LuckyBox when cfg.luckyBox is { } box && (box.rate.Count > 0 || box.showPackageCount) =>
                (name, box.getTitle() + "\n" + box.getDesc(educationNode.maxStage) + box.getDesc1()),
            _ => (name, desc),
        };
        descType.SelectedPage = "normal";
        Height = descLabel.Height + 2 * descLabel.Top;
    }

    protected override void OnCreated() => descLabel.LinkClicked.Add(onClickLinkAction);

    private static void onClickLinkAction(EventContext link)
    {
        if (link.Data is string { Length: > 0 } href)
            EducationNode.Instance?.clickDescLink(href);
    }

    private static string Describe(BookData book) =>
        (book.config.propertys.Count > 0 ? LocalizedUtils.Format("[color=#737373]加成：[/color]{0}", book.getPropertyDesc()) + "\n" : "")
        + LocalizedUtils.Format("[color=#737373]作用：[/color]{0}", book.unlockActualDesc);

    private static string DescribeHonor(EducationData hub)
    {
        var today = LocalizedUtils.Format(
            "可在达叔商店兑换物品。\n每过1关可得{0}点\n每日过关获得上限：[color=#ff6600]{1}[/color]/{2}。\n参与英雄大会及英雄榜结算，可额外获得大量荣誉值",
            ObjectConvert.toMPString(hub.honorDataRoot.honorPerStage),
            ObjectConvert.toMPLString(hub.curCollectedHonor),
            ObjectConvert.toMPLString(hub.getMaxStageHonor()));
        return hub.getMaxHonorAimStage() < 0 ? today : today + LocalizedUtils.Format(
            "\n(最佳进度达到{0}关时，上限增加为{1})",
            ObjectConvert.toMPLString(hub.getMaxHonorAimStage()),
            ObjectConvert.toMPLString(hub.getNextMaxHonorPerDay()));
    }

    /// <summary>How many it may come to, or how many the player has and needs.</summary>
    private static string DescribeChips(EquipmentData data, List<NSCountConfig>? counts)
    {
        if (counts is not { Count: > 0 })
        {
            return string.Join('\n', Describe(data.config, null),
                LocalizedUtils.Format("已拥有：{0}个", IntConvert.colorString(data.chipCnt, Highlight)),
                LocalizedUtils.Format("合成需要：{0}个", IntConvert.colorString(data.config.chip, Highlight)));
        }

        var all = counts.Sum(static one => (float)one.weight);
        return string.Join('\n', counts.Select(one => LocalizedUtils.Format("{0}几率获得{1}个", FloatConvert.rateString(one.weight / all, "{0:0.0}%"), one.count)));
    }

    private static string Describe(EquipmentConfig config, EquipmentInstance? instance)
    {
        if (config.isMaterial)
            return LocalizedUtils.StringForKey(config.objectConfig?.Desc);

        var gives = instance?.getPropertyDesc() ?? config.getInitPropertyDesc();
        return string.IsNullOrEmpty(config.desc)
            ? gives
            : gives + "\n" + StringConvert.colorString(LocalizedUtils.StringForKey(config.desc), Faint);
    }
}
