using Engine.Window;

namespace Game.Battle;

/// <summary>
/// What a player who has gone away has left open while the fight waits for him: until he closed that, the night would bring him nothing. So he is
/// led back to the road. An alert that he must see stays: one without a choice, such as about a login elsewhere, and the one that nothing can be
/// saved.
/// </summary>
public sealed partial class BattleObject
{
    /// <summary>Seconds that a trial's result waits for a touch.</summary>
    private const double LongestResult = 180;

    /// <summary>
    /// Whether the road stands still although it is to go on behind pages. Most of this ends by itself before the player counts as gone. A story's
    /// question stays, since nobody else can answer it.
    /// </summary>
    private bool RoadWaits => !mainData.settingData.autoPause && !mainNode.battleBlocked && battleStatus switch
    {
        BattleStatus.WaveStartReward or BattleStatus.WaveReward or BattleStatus.BreakthroughOver or BattleStatus.ResetOver => true,
        BattleStatus.Revive or BattleStatus.TimeOutRevive => UIRoot.Instance.Children.Any(static one => one is ReviveWindow { reviveObj.pauseTime: true }),
        _ => mainNode.autoAttackPauseObj is { status: AutoAttackPauseStatus.Stay }, // such as for a page that is older than the setting
    };

    private void LeaveForgottenResult() => LeaveForgotten(static () => true, LongestResult);

    private void LeaveForgottenWindows() => LeaveForgotten(() => RoadWaits, PopupManager.Absence);

    private void LeaveForgotten(Func<bool> waits, double patience)
    {
        var waited = 0f;
        runScope.EveryFrame(dt =>
        {
            waited = waits() ? waited + dt : 0;
            if (Math.Min(waited, Input.IdleSeconds) <= patience
                || UIRoot.Instance.Children.OfType<BattleAlertWindow>().Any(static alert => !alert.IsQuestion || KeyValueStore.Player.CannotWrite))
                return;

            if (isNormalBattle)
                autoAttacking = true; // as behind every page that doesn't stop the fight
            PopupManager.Instance.HideAllWindow();
            mainNode.uiNode.eduTab = EduTab.None;
        });
    }
}
