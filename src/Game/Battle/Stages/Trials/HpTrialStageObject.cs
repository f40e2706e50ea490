using CommonUI;

namespace Game.Battle;

/// <summary>
/// A trial of endurance: opponents come one after another, in a miasma that hurts the hero every second. Each second and each
/// point of damage scores, and more points than the level's target win.
/// </summary>
public partial class HpTrialStageObject : PointsStageObject
{
    private float _currentTimeDelay;

    public enum ScoreType { Time, Damage }

    /// <summary>The score that the label shows. It is behind the real one while points fly to the label.</summary>
    public double uiDisplayScore { get; private set; }

    public Dictionary<ScoreType, double> scoreByScoreType { get; } = [];

    /// <summary>The seconds and the damage for which there were points.</summary>
    public Dictionary<ScoreType, double> scoreFactorByScoreType { get; } = [];

    public HpParametersConfig hpParametersConfig => trialData.dataRoot.config.HpParametersOf(trialData.id);

    public override bool needAutoSelect => false;

    protected override UIObject ScoreLabel => Hud.hpTrialProgressNode.scoreLabel;

    public override bool checkSuccess() => currentPvpScore > hpParametersConfig.targetScore;

    public override void start()
    {
        base.start();
        (currentPvpScore, uiDisplayScore, _currentDisplayPvpScore) = (0, 0, 0);
        scoreByScoreType.Clear();
        scoreFactorByScoreType.Clear();
        Hud.hpTrialProgressNode.titleLabel.Text =
            LocalizedUtils.Format("{0}第{1}层", LocalizedUtils.StringForKey(trialData.dataRoot.config.name), trialData.id);
        updateUIScore();
    }

    public override void startRecord()
    {
        base.startRecord();
        reviveCount = 0;
    }

    public override void loadByRecord(RecordData recordData)
    {
        base.loadByRecord(recordData);
        var (rules, seconds, damage) = (hpParametersConfig, recordData.cacheData.doubleValue("seconds"), recordData.cacheData.doubleValue("damage"));
        addPvpScore(seconds * rules.y, ScoreType.Time, seconds);
        addPvpScore(damage * rules.x, ScoreType.Damage, damage);
        addUIScore(Math.Floor(currentPvpScore));
    }

    public override void saveRecord(RecordData recordData)
    {
        base.saveRecord(recordData);
        recordData.cacheData.setDouble("seconds", scoreFactorByScoreType.GetValueOrDefault(ScoreType.Time));
        recordData.cacheData.setDouble("damage", scoreFactorByScoreType.GetValueOrDefault(ScoreType.Damage));
    }

    public override void PrepareSweep()
    {
        base.PrepareSweep();
        currentPvpScore = hpParametersConfig.targetScore;
    }

    public override void collectPvpScore(Foe foe, double score, LeaveBattleType leaveBattleType, bool needAni)
    {
        if (leaveBattleType != LeaveBattleType.Hurt || battleObject.battleStatus > BattleStatus.TimeOutRevive || score == 0)
            return;

        var damage = Math.Abs(score);
        var points = damage * hpParametersConfig.x;
        addPvpScore(points, ScoreType.Damage, damage);
        ShowPoints(foe, points, needAni);
    }

    public void addPvpScore(double cnt, ScoreType type, double scoreFactor)
    {
        var hadWon = checkSuccess();
        currentPvpScore += cnt;
        scoreByScoreType[type] = scoreByScoreType.GetValueOrDefault(type) + cnt;
        scoreFactorByScoreType[type] = scoreFactorByScoreType.GetValueOrDefault(type) + scoreFactor;
        if (!hadWon && checkSuccess())
            battleObject.recordParameters(); // otherwise a run that goes on after a restart would begin this wave anew, and might fail
    }

    public override void startChapterTimeLimit()
    {
        base.startChapterTimeLimit();
        _currentTimeDelay = 0;
    }

    public override void updateChapterTimeUI()
    {
        if (chapterTimeLimit > 0)
            Hud.hpTrialProgressNode.remainLabel.Text =
                LocalizedUtils.Format("剩余[color=#ff7700]{0:0.0}[/color]秒", Math.Max(0, chapterTimeLimit - curChapterDelay));
    }

    public override void updateTimeUI(float dt)
    {
        var left = timeLimit - currentTimeLimit;
        Hud.ShowTimeRunningOut(Math.Max(0, chapterTimeLimit > 0 ? Math.Min(left, chapterTimeLimit - curChapterDelay) : left));
        _currentTimeDelay += dt;
        if (_currentTimeDelay < 1)
            return;

        _currentTimeDelay--;
        var (hero, rules) = (battleObject.hero, hpParametersConfig);
        addPvpScore(rules.y, ScoreType.Time, 1);
        ShowPoints(hero, rules.y, needAni: true);
        var miasma = new UnitHurtParameters { targetUnit = hero, change = -rules.z };
        miasma.addHurtSource(UnitHurtSource.Damage);
        miasma.hurt();
    }

    public override void runPrepare()
    {
        base.runPrepare();
        updateProgressUI();
    }

    public override void updateProgressUI()
    {
        mainNode.topNode2?.pvpPage.SelectedIndex = 1;
        Hud.modePage.SelectedPage = "hp";
    }

    public override void waveStayEvent()
    {
        base.waveStayEvent();
        updateProgressUI();
    }

    public override void leaveWaveStayEvent()
    {
        base.leaveWaveStayEvent();
        Hud.modePage.SelectedPage = "hp";
    }

    public override string getRewardDesc(bool passed) =>
        LocalizedUtils.Format("在规定时间内达到{0}/{1}分", IntConvert.colorString((int)currentPvpScore), (int)hpParametersConfig.targetScore);

    public override UIComponent? getRewardResultNode(bool passed)
    {
        var panel = passed ? null : MaterialTrialResultRewardContentNode.CreateInstance();
        panel?.reload(this);
        return panel;
    }

    public override (string Title, string Desc, string BookDesc) getTrialIntroduceWindowTitleAndDescAndBookDesc()
    {
        var level = trialData.config;
        var aim = LocalizedUtils.Format(
            "[size=80]在{0}秒内，获得{1}分\n每存活1秒或对敌人造成伤害即可得分[/size]",
            (int)(level.waveConfig?.timeLimit ?? 0), (int)hpParametersConfig.targetScore);
        var miasma = LocalizedUtils.StringForKey("[size=60][color=#86b4b8]该试炼中瘴气遍布,每秒对英雄直接造成伤害\n且门派秘籍无法生效[/color][/size]");
        return (level.localizedName, $"{aim}\n{miasma}", "");
    }

    protected override void addUIScore(double cnt)
    {
        uiDisplayScore += cnt;
        updateUIScore();
    }

    private void updateUIScore() =>
        ScoreLabel.Text = LocalizedUtils.Format("{0:0}/[color=#ffffff]{1:0}分[/color]", uiDisplayScore, hpParametersConfig.targetScore);
}
