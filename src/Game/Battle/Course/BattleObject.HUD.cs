namespace Game.Battle;

/// <summary>Shows and hides parts of the screen around the battle.</summary>
public sealed partial class BattleObject
{
    private const float WarningGap = 1.5f;
    private const int KeepScreenOn = -1;
    private const int ScreenAsSet = -2;

    private float _currentWarningDelay;

    private void startUI()
    {
        var hud = mainNode.battleUINode;
        hud.leftPunchBtn.addBattleObject(this);
        hud.rightPunchBtn.addBattleObject(this);
        runScope.Defer(hud.leftPunchBtn.removeBattleObject);
        runScope.Defer(hud.rightPunchBtn.removeBattleObject);
        runScope.On(hud.autoAttackNode.Clicked, autoAttackBtnEvent);
        if (isNormalBattle)
            hud.gameInfoNode.reload(mainNode);
        runScope.Listen(this, static it =>
        {
            it.battlePrepareEvent += it.MainData_battlePrepareEvent;
            it.battleStartEvent += it.MainData_battleStartEvent;
            it.battleStopEvent += it.MainData_battleStopEvent;
        });
    }

    private void MainData_battlePrepareEvent()
    {
        mainNode.battleUINode.timeOutLabel.Visible = false;
        mainNode.battleUINode.bestNode.Visible = false;
        mainNode.battleNode.page.SelectedPage = "prepare";
        mainNode.battleNode.stageNode.timePage.SelectedIndex = 0;
        mainNode.uiNode.stageInfoNode.ShowPlace(); // the scenery has just changed, the first stage is announced later
    }

    private void MainData_battleStartEvent()
    {
        Device.ScreenSleep = KeepScreenOn;
        mainNode.battleNode.startBtn.Touchable = true;
        mainNode.battleNode.page.SelectedPage = "start";
        hero.startGame();
    }

    private void MainData_battleStopEvent()
    {
        Device.ScreenSleep = ScreenAsSet;
        Warn(false, false);
        mainNode.battleUINode.leftPunchBtn.reset();
        mainNode.battleUINode.rightPunchBtn.reset();
        EndStageTitle();
        mainNode.battleNode.page.SelectedPage = "failed";
        hero.stopGame();
    }

    /// <summary>Takes back the title of a stage that will not be fought now.</summary>
    private void EndStageTitle()
    {
        var banner = mainNode.uiNode.stageInfoNode;
        banner.stopStartAction();
        banner.stopQuickStartAction();
        banner.stopBgBeginAction();
        banner.stopBgEndAction();
        banner.stopFlipAction();
        banner.HideTitle();
    }

    /// <summary>Points an arrow at the foes when all of them are outside the screen. Bosses get none.</summary>
    private void updateEnemyNotice(float dt)
    {
        var hud = mainNode.battleUINode;
        if (!hud.leftWarnNode.Visible && !hud.rightWarnNode.Visible)
        {
            _currentWarningDelay += dt;
            if (_currentWarningDelay < WarningGap)
                return;
        }

        _currentWarningDelay = 0;
        var halfView = BattleUtils.Instance.viewSize.X * BattleUtils.Instance.scale / 2 * (mainNode.battleCamera?.Distance ?? 1);
        var middle = mainNode.battleCamera?.Position.X ?? hero.node.x; // the view leans, and stops at the field's ends
        float? outside = null;
        foreach (var unit in unitMgr.activeEnemies())
        {
            if (!unit.inScene || ((Foe)unit).isBoss)
                continue;

            var way = unit.node.x - middle;
            if (MathF.Abs(way) < halfView + unit.size.X / 2)
            {
                outside = null;
                break;
            }

            outside = way;
        }

        Warn(outside < 0, outside >= 0);
    }

    private void Warn(bool left, bool right)
    {
        mainNode.battleUINode.leftWarnNode.Visible = left;
        mainNode.battleUINode.rightWarnNode.Visible = right;
    }
}
