using EducationUI;

namespace CommonUI;

/// <summary>
/// The one cell for every reward. It borrows the content that fits the kind, and passes its own pages on to it. A tap tells what the
/// thing is.
/// </summary>
public partial class ItemNode
{
    // TODO: common screens - every further kind that ItemDetailInfoNode can describe
    private static readonly HashSet<int> PropertiesHadDetailWindow =
    [
        SimpleRewardType.Resource, SimpleRewardType.Equipment, SimpleRewardType.EquipmentInstance, SimpleRewardType.EquipmentTryUse,
        SimpleRewardType.EquipmentChip, SimpleRewardType.Prop, SimpleRewardType.GetProp, SimpleRewardType.GetResource, SimpleRewardType.LuckyBox,
        SimpleRewardType.Book,
    ];

    private EducationNode? educationNode;
    private Controller[] controllersNeedLink = [];
    private UIObject? guest;

    public SimpleRewardConfig? rewardCfg { get; private set; }

    public bool canPopWindow { get; set; } = true;

    public UIComponent? contentNode { get; private set; }

    public WeaponIconNode? weaponNode => (contentNode as WeaponItemNode)?.weaponNode;

    /// <summary>The first of them.</summary>
    public void reload(SimpleRewardListConfig? cfg)
    {
        if (cfg is { count: > 0 })
            reload(cfg[0]);
    }

    public void reload(SimpleRewardConfig cfg)
    {
        if ((educationNode ??= EducationNode.Instance) == null)
            return;

        unload();
        rewardCfg = cfg;
        showInfoBtn.SelectedIndex = hadSource.SelectedIndex = 0;
        hideName.SelectedIndex = 1;
        tipLabel.tipType.SelectedIndex = cfg.tipType;
        switch (cfg.rewardType)
        {
            case SimpleRewardType.Resource:
                reloadResource(cfg);
                break;
            case SimpleRewardType.Equipment:
                reloadEquipment(cfg.equipmentData, (int)cfg.count);
                break;
            case SimpleRewardType.EquipmentInstance when cfg is EquipmentInstanceRewardConfig { instance: { } piece } former:
                reloadEquipment(piece, 1, former.quality, former.level, former.smithLevel);
                break;
            case SimpleRewardType.EquipmentTryUse:
                reloadEquipment(cfg.equipmentData);
                tipLabel.tipType.SelectedPage = "trial";
                break;
            case SimpleRewardType.EquipmentChip:
                reloadEquipmentChip(cfg);
                break;
            case SimpleRewardType.Prop or SimpleRewardType.GetProp or SimpleRewardType.GetResource:
                ShowThing(PictureOf(cfg.objectConfig), LocalizedUtils.StringForKey(cfg.objectConfig?.Title), Short(cfg.count));
                break;
            case SimpleRewardType.Book when educationNode!.mainData.bookDataRoot.getData(cfg.rewardId) is { } book:
                reloadBook(book);
                break;
            case SimpleRewardType.Property:
                reloadProperty(cfg);
                break;
            case SimpleRewardType.StageResource or SimpleRewardType.SegmentResource:
                FollowBestStage();
                break;
            case SimpleRewardType.LuckyBox:
                reloadLuckyBox(cfg.luckyBox!);
                break;
            case SimpleRewardType.Misc when cfg.rewardInstance is RewardMiscData misc:
                ShowGuest(misc);
                break;
            case SimpleRewardType.Mind when educationNode!.mainData.mindDataRoot.getData(cfg.rewardId) is { } mind:
                reloadMind(mind);
                break;
            default: // TODO: chests, vanity, profile, patron cards, buckets, stickers, abilities, blessings
                unloadContentNode();
                nameLabel.Text = "";
                break;
        }
    }

    public void onClickAction()
    {
        if (canPopWindow && rewardCfg != null && PropertiesHadDetailWindow.Contains(rewardCfg.rewardType))
            PopupManager.Instance.ShowWindow(new ItemInfoWindow(rewardCfg));
    }

    public override void Dispose()
    {
        unload();
        unloadContentNode();
        base.Dispose();
    }

    protected override void OnCreated()
    {
        Clicked.Add(onClickAction);
        controllersNeedLink = [hideBg, hideLabel, hideName, hideLevelLabel, hadSource, hideStar];
        foreach (var controller in controllersNeedLink)
            controller.Changed.Add(onControllerChange);
    }

    /// <summary>Lists fill their cells while they scroll, so a content of the right kind stays.</summary>
    private T loadContentNode<T>(string url) where T : UIComponent, IItemContentNode
    {
        if (contentNode is not T content)
        {
            unloadContentNode();
            contentNode = content = (T)educationNode!.ContentNodePool.Get(url)!;
            baseNode.AddChild(content);
            onControllerChange();
        }

        content.reset();
        return content;
    }

    private void unloadContentNode()
    {
        if (contentNode != null)
            educationNode!.ContentNodePool.Return(contentNode);
        contentNode = null;
    }

    private void onControllerChange()
    {
        foreach (var controller in controllersNeedLink)
        {
            if (contentNode?.GetController(controller.Name) is { } linked)
                linked.SelectedPage = controller.SelectedPage;
        }
    }

    private void unload()
    {
        Scope.Drop(BestStage);
        if (guest?.Parent == this)
            guest.RemoveFromParent();
        (rewardCfg, guest) = (null, null);
    }
}
