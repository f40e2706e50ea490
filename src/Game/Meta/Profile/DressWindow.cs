using ButtonUI;

namespace Game.Meta;

/// <summary>Common base of the lists of portraits and titles: buying with gems, and showing where the player gets one.</summary>
public abstract class DressWindow<T, TView> : BattleWindow<T, TView> where T : UIComponent where TView : UIComponent
{
    private const int Cut = 999;

    protected PlayerData Player => educationData.playerData;

    protected double Gems => educationData.resourceShowCount(Resource.Gem);

    protected static string Short(double count) => ObjectConvert.toMPString(count, Cut);

    protected static string StatusPage(bool isOwned, bool isWorn) => !isOwned ? "locked" : isWorn ? "equiped" : "gained";

    /// <param name="channel">The controller "channel" of the view.</param>
    protected void ShowChannel(DressChannel from, Controller channel, ChannelBtn button)
    {
        channel.SelectedPage = from.Page;
        button.reload(educationNode, from);
    }

    /// <returns>Whether the gems were taken. If not, the player was told the reason.</returns>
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
}
