/*
 * Opens the listed windows by name and lets TryOut press their buttons, then compare the pages
 * after a restart and again a day later. TryOut asks for the pages several times, so Opened must
 * be able to show its window from any state.
 */
namespace Server.Tests;

/// <summary>Calendars, bonuses, passes and gifts that side buttons open.</summary>
[BeginsFirst]
public sealed class SidePagesTests : TryOutTest
{
    private static readonly string[] Windows =
    [
        nameof(SignInWindow), nameof(LoginBonusWindow), nameof(TrialBonusWindow), nameof(EquipmentBonusWindow), nameof(TreasureHubWindow),
        nameof(BountyWindow), nameof(ChainedGiftHD2Window), nameof(BPWindow), nameof(HouseWindow), nameof(MoreDiceWindow),
    ];

    [Fact]
    public void Every_button_does_what_it_says() => Visit(() =>
    {
        Arrive(FirstDay, TimeSpan.FromDays(1));
        TryOut(
            "Side",
            static window => window.GetType().Namespace == "Game.Events" || window is SimpleAlertWindow or BattlePassPurchaseWindow or BPLevelPurchaseWindow,
            static () => Windows.Select(Opened),
            TimeSpan.FromDays(1));
    });

    private static Page Opened(string window) => new(window, () =>
    {
        // Clears the screen first, since the page is whatever window is on top after the two
        // seconds.
        Popups.HideAllWindow();
        DevSteps.Open(window);
        Play(2, framesPerSecond: 20);
        return Top!.Content!;
    });
}
