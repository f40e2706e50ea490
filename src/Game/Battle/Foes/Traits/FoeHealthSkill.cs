/*
 * Takes a health bar from the main node, keeps it over the foe's head and hands it back in stop.
 * FindHealth chooses the foe whose health is shown and listens to it, and runs again when an
 * avatar's main foe changes; OnHealthChanged then moves the bar. The boss's list of effects works
 * apart from the bar: it is filled again whenever an effect comes or goes, and is used only in
 * boss or time limit stages.
 */
using EducationUI;

namespace Game.Battle;

/// <summary>
/// The health bar over a foe's head, and for a boss the list of effects on it, under the large bar. An avatar that shares the
/// health of another foe shows that foe's health.
/// </summary>
public sealed class FoeHealthSkill : FoeBaseSkill
{
    private const float BarHeight = 40;
    private const float ChangeTime = 1 / 6f;

    private EnemyHealthNode? healthNode;
    /// <summary>
    /// The owner of the health shown, which for an avatar can be another foe than enemy.
    /// </summary>
    private Foe? healthFoe;
    /// <summary>
    /// Null unless this foe fills the list, so StopBossBuffs leaves the list alone for other foes.
    /// </summary>
    private UIList? bossBuffList;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        enemy.addHeadUIHeight(HeadUIOrder.Health, BarHeight);
        // Comes before the bar is fetched, because the method returns early when there is none.
        StartBossBuffs();
        healthNode = enemy.mainNode.popEnemyHealthNode();
        if (healthNode == null)
            return;

        enemy.mainNode.battleNode.enemyUINode.AddChild(healthNode);
        healthNode.SetPivot(0.5f, 1, asAnchor: true);
        healthNode.Scale = new Vector2(enemyData.foeConfig.basic.healthBarScale);
        ShowTitle(healthNode.titleLabel);
        Place();
        WithCamera(Place);
        Scope.Listen(enemy, it =>
        {
            it.changeAvatarMainFoeEvent += FindHealth;
            it.hideUIChangedEvent += OnHideUIChanged;
        });
        FindHealth();
        // Needs FindHealth first, which sets healthFoe and the bar's maximum. The bar then starts
        // at the current health instead of what it showed before.
        healthNode.Value = healthFoe!.healthIns.currentHealth;
        enemy.showObj?.setNode(healthNode);
        enemy.showObj?.pop();
    }

    public override void stop(bool dispose)
    {
        // Takes back what startWithUnit added, with the same order and height, even if there was
        // no bar.
        enemy.removeHeadUIHeight(HeadUIOrder.Health, BarHeight);
        StopBossBuffs();
        if (healthNode != null)
        {
            enemy.showObj?.push();
            enemy.showObj?.setNode(null);
            // The bar will serve another foe, so its animations and angry look must not go along.
            healthNode.StopOwnAnimations();
            healthNode.isAngry.SelectedIndex = 0;
            enemy.mainNode.pushEnemyHealthNode(healthNode);
        }

        healthNode = null;
        healthFoe = null;
        base.stop(dispose);
    }

    /// <summary>Shows the number of its wave on a money box that tries to escape.</summary>
    private void ShowTitle(TextField title)
    {
        var battle = enemy.mainNode.battleObject;
        // The pattern matches only if there is a battle, so battle can't be null where the text is
        // set.
        title.Visible = battle?.chapterData is TrialData { config: { trialType: TrialType.GoldTrial, aimType: TrialAimType.Escape } };
        if (title.Visible)
            title.Text = LocalizedUtils.Format("Lv.{0}", battle!.displayStage);
    }

    private void StartBossBuffs()
    {
        if (enemy.isIllusion || enemyData.foeConfig.basic.healthBar != FoeHealthBarType.Boss
            || enemy.mainNode.battleObject?.stageObj is not { isTimeLimitOrBossStage: true })
            return;

        bossBuffList = enemy.mainNode.battleUINode.bossHealthNode.buffList;
        Scope.Listen(enemy, it =>
        {
            it.addBuffEvent += ShowBossBuffs;
            it.removeBuffEvent += ShowBossBuffs;
        });
        ShowBossBuffs(null);
    }

    private void ShowBossBuffs(UnitBuffObject? changed)
    {
        if (bossBuffList!.IsDisposed || GameLoop.HasQuit)
            return; // the game closes during the fight

        // A copy keeps each index valid for the item count below, even if the foe's effects change
        // before an item is drawn.
        var (buffs, mainNode) = (enemy.buffs.Array.ToArray(), enemy.mainNode);
        bossBuffList.RenderItem = (index, item) => ((BuffNode)item).reload(mainNode, buffs[index]);
        bossBuffList.ItemCount = buffs.Length;
    }

    private void StopBossBuffs()
    {
        if (bossBuffList == null)
            return;

        // The list belongs to the battle's UI and outlives this skill, so it is emptied and loses
        // the renderer that refers to this foe's effects.
        bossBuffList.ItemCount = 0;
        bossBuffList.RenderItem = null;
        bossBuffList = null;
    }

    private void FindHealth()
    {
        healthFoe = (Foe)enemy.healthUnit;
        Scope.Fresh(nameof(healthFoe)).Listen(healthFoe.healthIns, it => it.changeHealthEvent += OnHealthChanged);
        // Called by hand, as changing to another foe's health is no change of that health and
        // wouldn't move the bar.
        OnHealthChanged(healthFoe.healthIns.currentHealth, 0);
    }

    private void OnHealthChanged(double health, int unused)
    {
        // Never null here, since FindHealth is first called once the bar exists.
        var bar = healthNode!;
        // Read at each change, so that a new maximum counts before the bar moves.
        bar.Max = healthFoe!.healthIns.maxHealth;
        bar.AnimateTo(health, ChangeTime, Ease.InOutSine);
    }

    private void OnHideUIChanged(bool hide) => enemy.showObj?.updateShow();

    private void Place()
    {
        // The head's position is worked out for the layer that holds the bar, so a bar without a
        // parent is left where it is.
        if (healthNode is { Parent: { } layer } bar)
            bar.Position = enemy.getHeadXY(layer, new Vector2(0, enemy.getHeadHeight(HeadUIOrder.Health)));
    }
}
