using System.Globalization;
using EducationUI;

namespace CommonUI;

/// <summary>How each kind of reward looks in the cell.</summary>
public partial class ItemNode
{
    private const int Cut = 999;

    private const string BestStage = "best stage";

    private ChapterData? Chapter => educationNode!.mainData.chapterData;

    /// <summary>Values that are given are shown in place of those that it has.</summary>
    public void reloadEquipment(EquipmentInstance instance, int cnt = 1, int quality = -1, int level = -1, int smithLevel = -1)
    {
        if (ShowEquipment(instance.equipmentData, Times(cnt)) is not { weaponNode: var icon })
            return;

        icon.reload(instance);
        if (quality >= 0)
            icon.ShowStars(quality + 1);
        if (level > 0)
            icon.levelLabel.Text = level.ToString(CultureInfo.InvariantCulture);
        if (smithLevel > 0)
            (icon.isForged.SelectedIndex, icon.forgeLabel.Text) = (1, $"+{smithLevel}");
    }

    public void reloadEquipment(EquipmentData? equipmentData, int cnt = 1) => ShowEquipment(equipmentData, Times(cnt));

    private static string Times(int count) => count > 1 ? $"x{count}" : "";

    private static string Short(double count) => ObjectConvert.toMPString(count, Cut);

    private static string PictureOf(ObjectConfig? thing) => thing is { ShowUrl.Length: > 0 } ? thing.ShowUrl : thing?.Url ?? "";

    private void reloadResource(SimpleRewardConfig cfg)
    {
        reloadResource(cfg.rewardId, cfg.count);
        if (cfg.baseCount == cfg.count)
            return;

        hadSource.SelectedIndex = cfg.updateByStage ? 0 : 1;
        sourceNode.mind.SelectedIndex = Owes(SimpleRewardSourceType.Mind);
        sourceNode.vip.SelectedIndex = Owes(SimpleRewardSourceType.Vip);
        if (cfg.extraCounts.TryGetValue("doubleReward", out var doubled) && contentNode?.GetChild("deletCountLabel") is { } before)
            (before.Visible, before.Text) = (true, ObjectConvert.toMPLString(cfg.count - doubled));

        int Owes(SimpleRewardSourceType type) => cfg.sources?.Exists(source => source.type == type) == true ? 1 : 0;
    }

    private void reloadResource(int resourceType, double resourceCount)
    {
        var picture = PictureOf(ObjectDataHandler.Instance.GetObjectConfig(ObjectType.Resource, resourceType));
        if (!EquipmentChip.Objs.TryGetValue(resourceType, out var chip))
        {
            ShowThing(picture, Resource.getResourceName(resourceType), Short(resourceCount));
            return;
        }

        var content = ShowEquipment(null, resourceCount > 0 ? Short(resourceCount) : "")!;
        content.showChip.SelectedIndex = 1;
        content.weaponNode.setStar(chip.quality);
        content.weaponNode.iconNode.Url = picture;
        nameLabel.Text = chip.name;
    }

    private void reloadEquipmentChip(SimpleRewardConfig cfg)
    {
        var (least, most) = cfg.counts is { Count: > 0 } counts
            ? (counts.Min(static one => one.count), counts.Max(static one => one.count))
            : ((int)cfg.count, (int)cfg.count);
        var data = cfg.equipmentData;
        ShowEquipment(data, most <= 0 ? "" : least == most ? Short(least) : $"{Short(least)}~{Short(most)}")!.showChip.SelectedIndex = 1;
        nameLabel.Text = data?.chipName ?? "";
    }

    private void reloadProperty(SimpleRewardConfig cfg)
    {
        var property = BattlePropertyDataHandler.Instance.configRoot.getConfig(cfg.rewardId)!;
        ShowThing(BattleProperty.getProperyIcon(property.key), property.localizedName, "+" + Short(cfg.count));
    }

    private void reloadLuckyBox(SimpleRewardLuckyBoxConfig box)
    {
        var stage = educationNode!.mainData.statisticGetPlayerMaxStage(box.module);
        ShowThing(
            box.showUrl is { Length: > 0 } own ? own : PictureOf(box.rewardObjectConfig), box.getName(stage),
            box.showPackageCount ? "x" + ObjectConvert.toMPLString(box.count) : ObjectConvert.toMPLString(box.getCount(stage)));
    }

    private void FollowBestStage()
    {
        Scope.Fresh(BestStage).Listen(Chapter, it => it.maxStageChangeEvent += ShowAtBestStage);
        ShowAtBestStage();
    }

    private void ShowAtBestStage()
    {
        var (cfg, best) = (rewardCfg!, Chapter?.maxStage ?? 0);
        reloadResource(
            cfg.rewardId,
            cfg.rewardType == SimpleRewardType.StageResource ? cfg.count * (best + 1) : SegmentReward.GetFinalRewardCount(cfg.count, best));
    }

    private void ShowGuest(RewardMiscData misc)
    {
        unloadContentNode();
        nameLabel.Text = misc.name ?? "";
        guest = misc.instance;
        if (guest == null)
            return;

        AddChild(guest);
        guest.SetPivot(0.5f, 0.5f, asAnchor: true);
        guest.Position = Size / 2;
    }

    private void ShowThing(string picture, string name, string count)
    {
        var content = loadContentNode<CommonItemNode>(CommonItemNode.URL);
        (content.iconNode.Url, content.countLabel.Text, nameLabel.Text) = (picture, count, name);
    }

    /// <returns>None without the main screen.</returns>
    private WeaponItemNode? ShowEquipment(EquipmentData? data, string count)
    {
        if ((educationNode ??= EducationNode.Instance) == null)
            return null;

        var content = loadContentNode<WeaponItemNode>(WeaponItemNode.URL);
        content.weaponNode.reload(data);
        (content.countLabel.Text, content.countLabel.Visible) = (count, count.Length > 0);
        nameLabel.Text = data?.name ?? "";
        return content;
    }
}
