/*
 * Sets up preview scenes for the bonus, speed-up and pack windows. Each scene pairs a title with a
 * function that first brings the sample player's bonuses into the wanted state, by the same calls
 * as the game or by giving a prop, and then returns the window.
 */
namespace Game.Store;

/// <summary>The battle bonuses and the speed-up: off, running, and permanent.</summary>
public sealed class BattleAdsPreview : PlayerPreview
{
    public BattleAdsPreview() : base(SamplePlayer.Mid)
    {
        Open("nothing runs", () => new BattleAdsWindow());
        Open("the speed-up", () => new SpeedupWindow());
        Open("two run", () =>
        {
            Hub.TakeBattleBonus(Hub.battleAdsDataRoot.adsList[0], free: true);
            Hub.TakeBattleBonus(Hub.battleAdsDataRoot.adsList[1], free: false);
            // The bonus runs since the call before, so this one extends it, up to maxDuration.
            Hub.TakeBattleBonus(Hub.battleAdsDataRoot.adsList[1], free: false);
            return new BattleAdsWindow();
        });
        Open("their pack", () => new PackPushWindow(Hub.storeDataRoot.battleAdsPack!));
        Open("all for good", () =>
        {
            DevSteps.Give("prop161", 1);
            return new BattleAdsWindow();
        });
        Open("the speed-up for good", () =>
        {
            DevSteps.Give("prop171", 1);
            return new SpeedupWindow();
        });
    }
}
