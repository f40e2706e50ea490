using EducationUI;

namespace Game.Battle;

/// <summary>
/// The bar over the field in stages with a boss or a time limit: the health that all foes of the stage have left together, and
/// their rage.
/// </summary>
public partial class BattleStageObject
{
    /// <summary>A rest below this share of the whole health is a rounding error.</summary>
    private const double Crumb = 1e-9;

    private readonly Scope rageScope = new();
    private List<Foe> rageFoe = [];

    /// <summary>What the bar shows when it is full: the health of all foes, or of those whom the boss has left behind.</summary>
    private double fullBar;

    /// <summary>A foe rages, or has raged.</summary>
    public bool inRage { get; private set; }

    /// <summary>The health of all foes of the stage, including those who haven't come yet.</summary>
    public double totalHealth { get; protected set; }

    public double curHealth { get; protected set; }

    public BossHealthNode bossHealthNode { get; private set; } = null!;

    public BattleStageBossStatus bossStatus
    {
        get => BossPhase.Current;
        set => BossPhase.Current = value;
    }

    private Phases<BattleStageBossStatus> BossPhase => field ??= new(EnterBossPhase);

    public virtual void reloadHealth()
    {
        totalHealth = 0;
        var planned = new List<FoeConfig>();
        foreach (var group in waveConfig?.groupConfigs ?? [])
            group.getTotalHealthFoeConfigs(planned, currentStage);
        foreach (var foe in SummonedFoes.Expand(planned, mainData))
            totalHealth += foe.basic.health * (difficulty?.healthRate ?? 1) + (difficulty?.health ?? 0);
        curHealth = totalHealth;
    }

    public virtual void startBossWave()
    {
        rageFoe = [];
        inRage = false;
        bossHealthNode = mainNode.battleUINode.bossHealthNode;
        bossHealthNode.Introduce(waveConfig?.name, waveConfig?.foeIcon ?? 0);
        fullBar = totalHealth;
        bossHealthNode.ShowHealth(curHealth, fullBar, animated: false);
    }

    public virtual void stopBossWave()
    {
        rageScope.Clear();
        rageFoe.Clear();
    }

    public virtual void foePrepareStartEvent(Foe foe) { }

    public virtual void foePrepareOverEvent(Foe foe)
    {
        if (bossStatus == BattleStageBossStatus.Prepare)
        {
            mainNode.battleUINode.healthBarPage.SelectedIndex = 1;
            bossStatus = BattleStageBossStatus.Stay;
        }

        if (bossStatus != BattleStageBossStatus.Stay || foe.ins is not { foeConfig.rage: not null } ins || rageFoe.Contains(foe))
            return;

        rageFoe.Add(foe);
        rageScope.Fresh(foe).Listen(ins, it =>
        {
            it.rageStartEvent += startRage;
            it.rageUpdateEvent += updateRage;
            it.rageStopEvent += stopRage;
        });
    }

    /// <param name="healthFoe">The foe that lost the health.</param>
    /// <param name="foe">The foe that was hit.</param>
    public virtual void onFoeHealthChange(Foe healthFoe, Foe foe, double change, double damage, double originDamage)
    {
        if (healthFoe.ins is { isSummon: true } or { isGroupCtrl: true })
            return;

        curHealth -= change;
        if (curHealth < totalHealth * Crumb)
            curHealth = 0;
        if (bossStatus != BattleStageBossStatus.None)
            bossHealthNode.ShowHealth(curHealth, fullBar, animated: true);
    }

    /// <summary>The bar of a fallen boss ends with him. His helpers get a bar of their own.</summary>
    public virtual void foeDeathEvent(Foe foe)
    {
        if (bossStatus != BattleStageBossStatus.Stay || !foe.isBoss || curHealth <= 0 || foes.Exists(static other => other is { active: true, isBoss: true }))
            return;

        fullBar = curHealth;
        bossHealthNode.IntroduceHelpers(waveConfig?.name);
        bossHealthNode.ShowHealth(curHealth, fullBar, animated: false);
    }

    /// <param name="currentDelay">Seconds that have passed.</param>
    /// <param name="configTime">Seconds after which the foe rages.</param>
    public virtual void updateRage(FoeIns foeIns, float currentDelay, float configTime)
    {
        if (RagesByTime(foeIns))
            bossHealthNode.ShowRageIn(configTime - currentDelay);
    }

    private static bool RagesByTime(FoeIns foeIns) =>
        foeIns.foeConfig.convert?.objs.GetValueOrDefault(foeIns.stage) is { containTime: true };

    private void startRage(FoeIns foeIns)
    {
        if (!RagesByTime(foeIns))
            return;

        inRage = true;
        bossHealthNode.ShowRage();
    }

    private void stopRage() => bossHealthNode.angryPage.SelectedPage = "cooldown";

    private void EnterBossPhase(BattleStageBossStatus phase)
    {
        if (phase == BattleStageBossStatus.Prepare)
            startBossWave();
        else if (phase == BattleStageBossStatus.Over)
            stopBossWave();
    }
}
