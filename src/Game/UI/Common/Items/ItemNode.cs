using EducationUI;

namespace CommonUI;

/// <summary>
/// The cell for all kinds of rewards. It takes a content object for the reward's kind from a pool, and passes its own pages on to it. A tap
/// opens the description.
/// </summary>
public partial class ItemNode
{
    private static readonly HashSet<int> PropertiesHadDetailWindow =
    [
        SimpleRewardType.Resource, SimpleRewardType.Equipment, SimpleRewardType.Book, SimpleRewardType.EquipmentInstance,
        SimpleRewardType.Chest, SimpleRewardType.EquipmentTryUse, SimpleRewardType.Vanity, SimpleRewardType.EquipmentChip,
        SimpleRewardType.Prop, SimpleRewardType.GetProp, SimpleRewardType.GetResource, SimpleRewardType.Avatar, SimpleRewardType.Title,
        SimpleRewardType.RankTitle, SimpleRewardType.Patron, SimpleRewardType.Bucket, SimpleRewardType.RandomVanity,
        SimpleRewardType.GetBucket, SimpleRewardType.LuckyBox, SimpleRewardType.Sticker, SimpleRewardType.Bless,
    ];

    private EducationNode? educationNode;
    private Controller[] controllersNeedLink = [];
    private UIObject? guest;
    private bool isHiddenByFault;

    public SimpleRewardConfig? rewardCfg { get; private set; }

    public bool canPopWindow { get; set; } = true;

    public UIComponent? contentNode { get; private set; }

    public WeaponIconNode? weaponNode => (contentNode as WeaponItemNode)?.weaponNode;

    public BookIconNode? bookNode => (contentNode as BookItemNode)?.bookNode;

    public MindIconNode? mindNode => (contentNode as MindItemNode)?.mindNode;

    private EducationData educationData => educationNode!.mainData;

    /// <summary>Shows the first reward of the list.</summary>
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
        tipLabel.tipType.SelectedIndex = (int)cfg.tipType;
        Display(cfg);
    }

    /// <summary>Shows a bonus to "attack" or "health", as a fraction.</summary>
    public void reload(string property, double count)
    {
        var content = loadContentNode<CommonItemNode>(CommonItemNode.URL);
        if (property is BattleProperty.Attack or BattleProperty.Health)
            content.iconNode.Url = $"ui://CommonUI/{property}Icon";
        content.countLabel.Text = LongConvert.rateString(count);
        canPopWindow = false;
    }

    public void onClickAction()
    {
        if (!canPopWindow || rewardCfg is not { } cfg || !PropertiesHadDetailWindow.Contains(cfg.rewardType))
            return;

        var window = new ItemInfoWindow(cfg);
        if (cfg.rewardType == SimpleRewardType.Chest && educationData.chestConfigRoot.showLoaderChests.Contains(cfg.rewardId))
            window.windowShowType = ItemInfoWindowShowType.loader;
        PopupManager.Instance.ShowWindow(window);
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

    /// <summary>Lists fill their cells while they scroll, so a content object of the right kind is kept.</summary>
    private T loadContentNode<T>(string url) where T : UIComponent, IItemContentNode
    {
        if (contentNode is not T content)
        {
            unloadContentNode();
            educationNode ??= EducationNode.Instance;
            contentNode = content = (T)(educationNode?.ContentNodePool.Get(url) ?? UIPackages.Create(url))!;
            baseNode.AddChild(content);
            onControllerChange();
        }

        content.reset();
        return content;
    }

    private void unloadContentNode()
    {
        if (contentNode != null && educationNode != null)
            educationNode.ContentNodePool.Return(contentNode);
        else
            contentNode?.Dispose();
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
        Visible |= isHiddenByFault;
        (rewardCfg, guest, isHiddenByFault) = (null, null, false);
    }
}

/// <summary>A reward that can be marked as done.</summary>
public partial class ItemNode1
{
    public void reload(SimpleRewardListConfig? cfg) => node.reload(cfg);

    public void reload(SimpleRewardConfig cfg) => node.reload(cfg);

    public void reload(string property, double count) => node.reload(property, count);
}
