namespace EducationUI;

/// <summary>How much the player has of something. A tap brings him more of it, or tells what it is for.</summary>
public partial class BattleResourceNode
{
    private const int Cut = 999;
    private const string Amount = "amount";

    private EducationNode? educationNode;

    public int resourceId { get; private set; }

    /// <param name="unlockData">Opens the feature that it is for. None when it is always shown.</param>
    public void reload(EducationNode educationNode, int resourceId, UnlockSystemData? unlockData = null)
    {
        Scope.Renew(educationNode);
        (this.educationNode, this.resourceId) = (educationNode, resourceId);
        if (ObjectDataHandler.Instance.GetObjectConfig("resource", resourceId) is { } config)
            iconNode.Url = config.Url;
        Scope.BindUnlock(educationNode.mainData.unlockSystemDataRoot.storeUnlockData, reloadAddResourceBtn);
        if (unlockData != null)
            Scope.BindUnlock(unlockData, isOpen => Visible = isOpen);
        registerEvent();
        Clicked.Add(onClickAction);
        onResourceChange(resourceId);
    }

    /// <summary>Follows the amount again, after <see cref="cancelEvent"/>.</summary>
    public void registerEvent() =>
        Scope.Fresh(Amount).Listen(educationNode?.mainData, it => it.changeResourceEvent += onResourceChange);

    /// <summary>Somebody else writes the amount for a while.</summary>
    public void cancelEvent() => Scope.Drop(Amount);

    private void reloadAddResourceBtn(bool hasShop) => btnType.SelectedPage =
        resourceId == Resource.Honor ? "info" : hasShop && educationNode!.needShowAddResourceBtn(resourceId) ? "add" : "normal";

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
