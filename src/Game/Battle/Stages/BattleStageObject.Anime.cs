namespace Game.Battle;

/// <summary>How a run and its stages are announced.</summary>
public partial class BattleStageObject
{
    private Action? _battleStartCallback;

    /// <summary>The player has chosen what the hero wears in this run.</summary>
    public bool hadChooseSuit { get; protected set; }

    /// <summary>Asks the player before the run what the hero shall wear, because he can't change weapons later.</summary>
    public virtual bool needTrialChooseWindow => !canToggleWeapon && !hadChooseSuit;

    public void markHadChooseSuit() => hadChooseSuit = true;

    public virtual void runPrepareAni(Action callback) => callback();

    public virtual void runBattleStartAni(Action callback)
    {
        _battleStartCallback = callback;
        if (needTrialChooseWindow)
            PopupManager.Instance.ShowWindow(new TrialSuitChooseWindow(this, playGameStartAni, mainNode.cancelTrialBeforeSuitChoose));
        else
            playGameStartAni();
    }

    public virtual void playGameStartAni()
    {
        hadChooseSuit = true;
        battleObject.recordParameters();
        mainNode.playGameStartAni(() =>
        {
            var goOn = _battleStartCallback;
            _battleStartCallback = null;
            goOn?.Invoke();
        });
    }

    /// <param name="stageChange">The stage before was won just now.</param>
    public virtual void runWaveStartAni(bool stageChange, Action? resetTriggerCallback, Action callBack)
    {
        resetTriggerCallback?.Invoke();
        var banner = mainNode.uiNode.stageInfoNode;
        var stage = LocalizedUtils.Format("第{0}关", displayStage);
        if (stageChange)
        {
            banner.playQuickStartAction(stage, isTimeLimitOrBossStage, isTimeLimitStage, null, callBack);
            return;
        }

        var title = isTimeLimitStage ? LocalizedUtils.StringForKey("限时挑战!")
            : isBossStage ? LocalizedUtils.StringForKey("劲敌来袭!")
            : stage;
        banner.playStartAction(title, callBack, isTimeLimitOrBossStage, isTimeLimitStage, 190);
    }
}
