using Engine.Window;

namespace Game.Battle;

/// <summary>
/// What a player who has gone away has left open while the fight waits for him: until he closed that, the night would bring him nothing. So he is
/// led back to the road. Only an alert that stops the game stays, such as the one about a login elsewhere.
/// </summary>
public sealed partial class BattleObject
{
    /// <summary>Seconds that a trial's result waits for a touch.</summary>
    private const double LongestResult = 180;

    /// <summary>
    /// Whether the road stands still for something that the player has left open, although it is to go on behind pages. What closes by itself
    /// is no reason either: it is gone before <see cref="PopupManager.Absence"/> has passed.
    /// </summary>
    private bool RoadWaits => !mainData.settingData.autoPause && battleStatus switch
    {
        BattleStatus.WaveStartReward or BattleStatus.WaveReward or BattleStatus.BreakthroughOver or BattleStatus.ResetOver => true,
        BattleStatus.Revive or BattleStatus.TimeOutRevive => UIRoot.Instance.Children.Any(static one => one is ReviveWindow { reviveObj.pauseTime: true }),
        _ => mainNode.autoAttackPauseObj is { status: AutoAttackPauseStatus.Stay }, // since before he changed that setting
    };

    private void LeaveForgottenResult() => LeaveForgotten(static () => true, LongestResult);

    private void LeaveForgottenWindows() => LeaveForgotten(() => RoadWaits, PopupManager.Absence);

    private void LeaveForgotten(Func<bool> waits, double patience)
    {
        var waited = 0f;
        runScope.EveryFrame(dt =>
        {
            waited = waits() ? waited + dt : 0;
            if (Math.Min(waited, Input.IdleSeconds) <= patience || UIRoot.Instance.Children.OfType<BattleAlertWindow>().Any())
                return;

            if (isNormalBattle)
                autoAttacking = true; // as behind every page that doesn't stop the fight
            PopupManager.Instance.HideAllWindow();
            mainNode.uiNode.eduTab = EduTab.None;
        });
    }
}
