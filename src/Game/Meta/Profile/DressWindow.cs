namespace Game.Meta;

/// <summary>What the choice of portraits and that of titles share: buying with gems, and the way to the event that gives one.</summary>
public abstract class DressWindow<T, TView> : BattleWindow<T, TView> where T : UIComponent where TView : UIComponent
{
    private const int Cut = 999;

    private DressEvent? source;

    protected PlayerData Player => educationData.playerData;

    protected double Gems => educationData.resourceShowCount(Resource.Gem);

    protected static string Short(double count) => ObjectConvert.toMPString(count, Cut);

    protected static string StatusPage(bool isOwned, bool isWorn) => !isOwned ? "locked" : isWorn ? "equiped" : "gained";

    /// <summary>Shows where the chosen thing comes from, and follows the opening of its event until another one is chosen.</summary>
    protected void startChannel(DressChannel from, Controller channel, Controller isUnlocked, TextField lockLabel)
    {
        var scope = Scope.Fresh("channel");
        var events = educationData.unlockSystemDataRoot.hdUnlockData;
        (channel.SelectedPage, lockLabel.Text) = (from.Page, LocalizedUtils.StringForKey(from.Label));
        source = from.EventIn(educationData);
        if (source?.OpenData is { } times)
            scope.Listen(times, it => it.changeOpenAction += _ => reloadChannel());
        scope.BindUnlock(events, _ => reloadChannel());

        void reloadChannel() => isUnlocked.SelectedIndex = CanGoToEvent ? 1 : 0;
    }

    protected void onClickChannelBtn(string? key)
    {
        if (!educationNode.checkRewardChannelFobbiden(key ?? "") && CanGoToEvent)
            PopupManager.Instance.ShowWindow(source!.MakeWindow());
    }

    /// <returns>Whether the gems were taken; if not, the player has been told why.</returns>
    protected bool Pay(double gemCost, string? key)
    {
        if (educationNode.checkRewardChannelFobbiden(key ?? ""))
            return false;

        if (gemCost > Gems)
        {
            educationNode.ResourceNotEnough(Resource.Gem);
            return false;
        }

        educationData.costResource(Resource.Gem, gemCost);
        return true;
    }

    private bool CanGoToEvent => source != null && educationData.unlockSystemDataRoot.hdUnlockData.isUnlock && source.IsOpen();
}
