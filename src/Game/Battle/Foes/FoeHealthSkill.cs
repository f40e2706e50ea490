/*
 * Borrows a bar from the pool in startWithUnit, keeps it over the foe's head, and returns it in
 * stop. Camera updates call Place, while the value comes from healthFoe, which FindHealth chooses
 * again when changeAvatarMainFoeEvent fires. stop takes back the listeners before the bar goes to
 * the pool. If the pool gives no bar, only the room over the head is reserved and released.
 */
using System.Numerics;
using EducationUI;
using Engine.Drawing;
using Engine.Tweens;
using Game.UI;

namespace Game.Battle.Foes;

/// <summary>The health bar over a foe's head. A likeness that shares the health of another foe shows that one's.</summary>
// TODO: foes - what works on a boss is listed beside its large bar
public sealed class FoeHealthSkill : FoeBaseSkill
{
    private const float BarHeight = 40;
    private const float ChangeTime = 1 / 6f;

    private EnemyHealthNode? healthNode;
    private Foe? healthFoe;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        enemy.addHeadUIHeight(HeadUIOrder.Health, BarHeight);
        healthNode = enemy.mainNode.popEnemyHealthNode();
        if (healthNode == null)
            return;

        enemy.mainNode.battleNode.enemyUINode.AddChild(healthNode);
        healthNode.SetPivot(0.5f, 1, asAnchor: true);
        healthNode.Scale = new Vector2(enemyData.foeConfig.basic.healthBarScale);
        healthNode.titleLabel.Visible = false;
        Place();
        if (BattleCameraRig.Current is { } camera)
            camera.Updated += Place;
        enemy.changeAvatarMainFoeEvent += FindHealth;
        enemy.hideUIChangedEvent += OnHideUIChanged;
        FindHealth();
        // Written directly, besides the animated change that FindHealth has just begun, since a
        // pooled bar can still hold an earlier value.
        healthNode.Value = healthFoe!.healthIns.currentHealth;
        enemy.showObj?.setNode(healthNode);
        enemy.showObj?.pop();
    }

    public override void stop(bool dispose)
    {
        // Stands outside the null check because the height was added before the bar was requested.
        enemy.removeHeadUIHeight(HeadUIOrder.Health, BarHeight);
        if (healthNode != null)
        {
            enemy.showObj?.push();
            enemy.showObj?.setNode(null);
            enemy.changeAvatarMainFoeEvent -= FindHealth;
            enemy.hideUIChangedEvent -= OnHideUIChanged;
            if (BattleCameraRig.Current is { } camera)
                camera.Updated -= Place;
            if (healthFoe != null)
                healthFoe.healthIns.changeHealthEvent -= OnHealthChanged;
            healthNode.StopOwnAnimations();
            healthNode.isAngry.SelectedIndex = 0;
            enemy.mainNode.pushEnemyHealthNode(healthNode);
        }

        healthNode = null;
        healthFoe = null;
        base.stop(dispose);
    }

    private void FindHealth()
    {
        // Lets go of the former foe first, so that the bar follows one health at a time.
        if (healthFoe != null)
            healthFoe.healthIns.changeHealthEvent -= OnHealthChanged;
        healthFoe = (Foe)enemy.healthUnit;
        healthFoe.healthIns.changeHealthEvent += OnHealthChanged;
        // Subscribing alone shows nothing until the next change, so the present health is passed
        // on by hand.
        OnHealthChanged(healthFoe.healthIns.currentHealth, 0);
    }

    private void OnHealthChanged(double health, int unused)
    {
        var bar = healthNode!;
        bar.Max = healthFoe!.healthIns.maxHealth;
        bar.AnimateTo(health, ChangeTime, Ease.InOutSine);
    }

    private void OnHideUIChanged(bool hide) => enemy.showObj?.updateShow();

    private void Place()
    {
        if (healthNode is { Parent: { } layer } bar)
            bar.Position = enemy.getHeadXY(layer, new Vector2(0, enemy.getHeadHeight(HeadUIOrder.Health)));
    }
}
