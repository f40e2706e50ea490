namespace EducationUI;

/// <summary>A counter for the player's amount of a resource. A tap opens a source of it, or explains it.</summary>
public partial class BattleResourceNode
{
    private const int Cut = 999;
    private const string Amount = "amount";

    private EducationNode? educationNode;

    public int resourceId { get; private set; }

    /// <param name="unlockData">Unlocks the feature that uses the resource. Null if the counter is always shown.</param>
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

    /// <summary>Stops following the amount, because an animation sets it for a while.</summary>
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
