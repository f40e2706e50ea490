/*
 * Keeps the foe's shield bar, bubble and protection in line with the shield type in enemyData.
 * Events from enemyData drive it: a new type goes to OnTypeChanged, a new amount to ShowValue.
 * update fills the bar of a Block shield and ends a Health shield whose duration is over. Bar and
 * bubble are made when a type first needs them, then hidden or shown again until stop takes them
 * away.
 */
using EducationUI;

namespace Game.Battle;

/// <summary>
/// Shows the foe's shield, as a bar over its head, a bubble around it, or both, and protects the foe as the shield's type says.
/// </summary>
public sealed class FoeShieldSkill : FoeBaseSkill
{
    private const float BarHeight = 40;

    private ShieldCountNode? shieldNode;
    private SkeletonAnimation? shieldSa;
    /// <summary>
    /// Whether this skill has its own share in enemy.invincibleCount; holdsHitFly says the same for
    /// disableHitFlyCount.
    /// </summary>
    private bool holdsInvincible;
    private bool holdsHitFly;
    private float currentDelay;

    private int Type => enemyData.shieldType;

    private bool HasBar => Type is FoeShieldType.Health or FoeShieldType.Count or FoeShieldType.Block;

    private bool HasBubble => Type is FoeShieldType.Health or FoeShieldType.Invincible;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        holdsInvincible = holdsHitFly = false;
        WithCamera(Place);
        Scope.Listen(enemy, it => it.hideUIChangedEvent += OnHideUIChanged);
        Scope.Listen(enemyData, it =>
        {
            it.changeShieldEvent += OnShieldChanged;
            it.changeShieldTypeEvent += OnTypeChanged;
            it.blockByShieldEvent += OnBlocked;
        });
        // The listeners are attached above, so changes raised by this call already reach them.
        if (Type == FoeShieldType.None)
            enemyData.changeShield(); // it comes with its shield up
        // Also called directly, because a type that was set before the start raises no event here.
        OnTypeChanged();
    }

    public override void stop(bool dispose)
    {
        // Gives back the counts that the skill holds; otherwise the foe would keep the protection
        // after the skill has stopped.
        Protect(invincible: false, hitFly: false);
        deleteShieldNode();
        INodeChild.removeFromParent(ref shieldSa);
        base.stop(dispose);
    }

    public override void update(float dt)
    {
        base.update(dt);
        if (Type == FoeShieldType.Block && shieldNode != null)
        {
            // The bar shows how far the wait for the next attack has come: a delay of 1 with a
            // cooldown of 4 gives 25. Without a cooldown it is full, which also avoids dividing by
            // zero.
            shieldNode.Value = enemyData.cooldown > 0 ? enemy.currentAttackDelay / enemyData.cooldown * 100 : 100;
        }
        else if (Type == FoeShieldType.Health && enemyData.shieldConfig is { duration: > 0 } config)
        {
            currentDelay += dt;
            if (currentDelay >= config.duration)
                enemyData.changeShieldType(FoeShieldType.None);
        }
    }

    private void OnTypeChanged()
    {
        // A new type gets its full duration, whatever time the previous one had used.
        currentDelay = 0;
        if (HasBar && shieldNode == null)
            createShieldNode();
        if (HasBubble && shieldSa == null)
            CreateBubble();
        if (shieldNode != null)
        {
            // Alpha hides the bar but keeps the node, so a later type with a bar can use it again.
            shieldNode.Alpha = HasBar ? 1 : 0;
            if (HasBar)
                enemy.addHeadUIHeight(HeadUIOrder.Shield, BarHeight);
            else
                enemy.removeHeadUIHeight(HeadUIOrder.Shield, BarHeight);
            ShowValue(enemyData.shield);
        }

        shieldSa?.visible = HasBubble;
        Protect(Type == FoeShieldType.Invincible, Type == FoeShieldType.Health);
        Place();
    }

    /// <summary>
    /// Adds or takes back one count only when a flag changes, so repeated calls with the same
    /// values do nothing. Going from Invincible to Health lowers invincibleCount by 1 and raises
    /// disableHitFlyCount by 1.
    /// </summary>
    private void Protect(bool invincible, bool hitFly)
    {
        if (holdsInvincible != invincible)
            enemy.invincibleCount += invincible ? 1 : -1;
        if (holdsHitFly != hitFly)
            enemy.disableHitFlyCount += hitFly ? 1 : -1;
        (holdsInvincible, holdsHitFly) = (invincible, hitFly);
    }

    private void createShieldNode()
    {
        shieldNode = enemy.mainNode.popShieldCountNode();
        // With no node to be had, the shield works on without a bar, and the next type change
        // tries again.
        if (shieldNode == null)
            return;

        shieldNode.status.SelectedIndex = 0;
        enemy.mainNode.battleNode.enemyUINode.AddChild(shieldNode);
        shieldNode.SetPivot(0.5f, 1, asAnchor: true);
        shieldNode.Max = 100;
        enemy.addHeadNode(shieldNode, HeadUIPriority.Shield);
    }

    private void deleteShieldNode()
    {
        if (shieldNode == null)
            return;

        // The node is taken off the foe before it is handed back, as deleteShieldNode undoes what
        // createShieldNode set up.
        enemy.removeHeadNode(shieldNode, HeadUIPriority.Shield);
        enemy.removeHeadUIHeight(HeadUIOrder.Shield, BarHeight);
        enemy.mainNode.pushShieldCountNode(shieldNode);
        shieldNode = null;
    }

    private void CreateBubble()
    {
        // A character without an entry gets scale 1.
        var scale = FoeCharacter.ScaleRate.GetValueOrDefault(enemyData.foeConfig.basic.character, 1);
        shieldSa = enemyNode.parent!.PutFigure("eft_skill_45", default, SortingLayer.UnitEffect, scale: scale);
        shieldSa?.setAnimation("skill1", true);
    }

    /// <param name="shield">Below 0 after a hit that was more than what was left of it.</param>
    private void ShowValue(double shield)
    {
        if (shieldNode == null)
            return;

        shield = Math.Max(shield, 0);
        if (Type is FoeShieldType.Health or FoeShieldType.Count)
        {
            // Rounded up, so 0.4 left shows as 1 and the label reads 0 only when nothing is left.
            // The bar takes a percentage: 30 of 120 gives 25.
            shieldNode.healthLabel.Text = ObjectConvert.toMPLString(Math.Ceiling(shield));
            shieldNode.Value = enemyData.maxShield > 0 ? shield / enemyData.maxShield * 100 : 0;
        }
        else
        {
            // A Block shield has no amount to show; update sets its bar.
            shieldNode.healthLabel.Text = "";
        }
    }

    private void OnShieldChanged(double shield, int type) => ShowValue(shield);

    /// <summary>A foe that has blocked a hit starts to wait anew for its next attack.</summary>
    private void OnBlocked()
    {
        enemy.textObject.addText("blockShield", LocalizedUtils.StringForKey("格挡"), 1.5f);
        enemy.resetAttackDelay();
    }

    private void OnHideUIChanged(bool hide) => enemy.reloadHeadUI();

    private void Place()
    {
        // The bar sits in a UI layer, so its place is worked out for that layer. The bubble was
        // put on the foe node's own parent and takes the same xy.
        if (shieldNode is { Parent: { } layer })
            shieldNode.Position = enemy.getHeadXY(layer, new Vector2(0, enemy.getHeadHeight(HeadUIOrder.Shield)));
        shieldSa?.xy = enemyNode.xy;
    }
}
