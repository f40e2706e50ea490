namespace EducationUI;

/// <summary>How much the player has of something. A tap brings him more of it, or tells what it is for.</summary>
public partial class BattleResourceNode
{
    private const int Cut = 999;

    private EducationNode? educationNode;
    private UnlockSystemData? unlockData;

    public int resourceId { get; private set; }

    /// <param name="unlockData">Opens the feature that it is for. None when it is always shown.</param>
    public void reload(EducationNode educationNode, int resourceId, UnlockSystemData? unlockData = null)
    {
        Forget();
        (this.educationNode, this.resourceId, this.unlockData) = (educationNode, resourceId, unlockData);
        if (ObjectDataHandler.Instance.GetObjectConfig("resource", resourceId) is { } config)
            iconNode.Url = config.Url;
        educationNode.mainData.unlockSystemDataRoot.storeUnlockData.unlockSystemAction += reloadAddResourceBtn;
        reloadAddResourceBtn(null);
        if (unlockData != null)
        {
            unlockData.unlockSystemAction += reloadUnlockStatus;
            reloadUnlockStatus(unlockData);
        }

        registerEvent();
        Clicked.Add(onClickAction);
        onResourceChange(resourceId);
    }

    /// <summary>Follows the amount again, after <see cref="cancelEvent"/>.</summary>
    public void registerEvent()
    {
        cancelEvent();
        if (educationNode != null)
            educationNode.mainData.changeResourceEvent += onResourceChange;
    }

    /// <summary>Somebody else writes the amount for a while.</summary>
    public void cancelEvent()
    {
        if (educationNode != null)
            educationNode.mainData.changeResourceEvent -= onResourceChange;
    }

    public override void Dispose()
    {
        Forget();
        base.Dispose();
    }

    private void Forget()
    {
        cancelEvent();
        if (educationNode != null)
            educationNode.mainData.unlockSystemDataRoot.storeUnlockData.unlockSystemAction -= reloadAddResourceBtn;
        if (unlockData != null)
            unlockData.unlockSystemAction -= reloadUnlockStatus;
        (educationNode, unlockData) = (null, null);
    }

    private void reloadAddResourceBtn(UnlockSystemData? unlocked)
    {
        var hasShop = educationNode!.mainData.unlockSystemDataRoot.storeUnlockData.isUnlock;
        btnType.SelectedPage = resourceId == Resource.Honor ? "info"
            : hasShop && educationNode.needShowAddResourceBtn(resourceId) ? "add"
            : "normal";
    }

    private void reloadUnlockStatus(UnlockSystemData unlocked) => Visible = unlocked.isUnlock;

    private void onResourceChange(int changed)
    {
        if (changed != resourceId)
            return;

        var amount = ObjectConvert.toMPString(educationNode!.mainData.resourceShowCount(resourceId), Cut);
        var limit = educationNode.mainData.resourceData(resourceId)?.config.limit ?? 0;
        countLabel.Text = limit > 0 ? $"{amount}/{ObjectConvert.toMPLString(limit)}" : amount;
    }

    private void onClickAction()
    {
        if (btnType.SelectedPage != "normal")
            educationNode!.onClickResourceBtn(resourceId);
    }
}
