namespace Game.Battle;

/// <summary>
/// A breakthrough: the hero bursts up through many stages. Meanwhile the battle stands still and all foes are hidden. It goes on
/// at the stage that he reaches, or where it was if he stays.
/// </summary>
public sealed partial class BattleObject
{
    /// <summary>The battle's status when a breakthrough or a defeat began.</summary>
    private BattleStatus originStatus;

    public event Action? breakthroughPrepareEvent;

    /// <summary>Raised before the hero goes up, with the duration in seconds.</summary>
    public event Action<float>? breakthroughAnimePrepareEvent;

    public event Action? breakthroughAnimeOverEvent;

    public event Action? breakthroughOverEvent;

    public event Action? breakthroughTimeScaleChangeEvent;

    public int aimStage { get; private set; }

    /// <summary>The playback speed of the breakthrough.</summary>
    public float breakthroughTimeScale { get; private set; } = 1;

    /// <summary>Waits for the player's decision.</summary>
    public void enterBreakthroughPrepare()
    {
        originStatus = battleStatus;
        if (battleStatus != BattleStatus.BreakthroughPrepare)
            battleStatus = BattleStatus.BreakthroughPrepare;
    }

    /// <summary>Called when the player has decided to go.</summary>
    public void enterBreakthrough(int aimStage)
    {
        this.aimStage = aimStage;
        GoOnFrom(BattleStatus.BreakthroughPrepare, BattleStatus.Breakthrough);
    }

    /// <summary>Called when the hero jumps.</summary>
    public void enterBreakthroughAnimePrepare(float animeTime)
    {
        if (battleStatus != BattleStatus.Breakthrough)
            return;

        breakthroughAnimePrepareEvent?.Invoke(animeTime);
        battleStatus = BattleStatus.BreakthroughAnimePrepare;
    }

    /// <summary>Called when the hero comes down.</summary>
    public void enterBreakthroughAnimeOver() => GoOnFrom(BattleStatus.BreakthroughAnimePrepare, BattleStatus.BreakthroughAnimeOver);

    public void enterBreakthroughOver()
    {
        if (battleStatus is BattleStatus.BreakthroughAnimeOver or BattleStatus.BreakthroughPrepare)
            battleStatus = BattleStatus.BreakthroughOver;
    }

    /// <summary>Continues the fight at the same stage.</summary>
    public void enterWaveStay()
    {
        if (battleStatus != BattleStatus.BreakthroughOver)
            return;

        mainNode.uiNode.stageInfoNode.ShowPlace();
        enterBattleByOriginStatus();
    }

    /// <summary>Called when the player has seen his rewards: the next fight is at the stage that the hero has reached.</summary>
    public void enterBreakthroughChangeStage()
    {
        changeStage(aimStage, false);
        GoOnFrom(BattleStatus.BreakthroughOver, BattleStatus.WavePrepareGuide);
    }

    public void setBreakthroughTimeScale(float value)
    {
        breakthroughTimeScale = value;
        breakthroughTimeScaleChangeEvent?.Invoke();
    }

    private void enterBattleByOriginStatus() => battleStatus = originStatus switch
    {
        BattleStatus.FailAnime or BattleStatus.Fail => BattleStatus.Fail,
        BattleStatus.WaveOverAnime => BattleStatus.WaveOver,
        BattleStatus.WaveStay => BattleStatus.WaveStay,
        _ => BattleStatus.WavePrepareGuide,
    };

    private void startBreakthrough()
    {
        runScope.Listen(mainData, it => it.breakthroughStartEvent += enterBreakthrough);
        ShowFoesSigns(true); // the battle before may have ended in the middle of a breakthrough
    }

    private void runBreakthroughPrepareAction()
    {
        setBreakthroughTimeScale(1);
        foreach (var unit in unitMgr.activeEnemies())
        {
            var foe = (Foe)unit;
            foe.pause();
            foe.hide();
        }

        ShowFoesSigns(false);
        unitMgr.deleteUnitsByDirty(UnitGroup.FoeBullet);
        breakthroughPrepareEvent?.Invoke();
    }

    private void runBreakthroughAction()
    {
        heroIns.recover(1, false);
        mainNode.uiNode.stageInfoNode.HidePlace();
        hero.enterBreakthroughState();
    }

    private void runBreakthroughOverAction()
    {
        breakthroughOverEvent?.Invoke();
        ShowFoesSigns(true);
        foreach (var unit in unitMgr.activeEnemies())
        {
            var foe = (Foe)unit;
            foe.resume();
            foe.show();
        }
    }

    /// <summary>Shows or hides the marks on the ground that the foes are about to strike, and the speech bubbles.</summary>
    private void ShowFoesSigns(bool visible) => battleScene.bgEffectNode.visible = mainNode.battleUINode.dialogNode.Visible = visible;
}
