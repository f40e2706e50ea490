/*
 * Makes a foe invincible for a limited time and shows a looping glow at its feet meanwhile. The
 * foe's triggerInvincibleEvent starts a round; update then counts the time and moves Status
 * through the three Anime phases to Over, which falls back to Prepare to wait for the next
 * trigger. The work of entering a phase is in the Status setter, so a plain write to _status skips
 * it. startWithUnit subscribes to the foe's events, and stop must run to unsubscribe and remove
 * the glow.
 */
using Game.Core;
using Game.UI;

namespace Game.Battle.Foes;

/// <summary>Nothing hurts the foe for a while, and it glows as long.</summary>
public sealed class FoeInvincibleSkill : FoeBaseSkill
{
    private const float FadeInTime = 1 / 6f;
    private const float FadeOutTime = 1 / 3f;

    private SkeletonAnimation? sa;
    private SkeletonAnimation? shadowSa;
    private FoeInvincibleSkillStatus _status;
    private float currentDelay;
    private float delay;
    private float invincibleTime;
    private bool _visible;

    /// <summary>The glow shows, unless the foe itself is hidden.</summary>
    public bool visible
    {
        get => _visible;
        set
        {
            _visible = value;
            OnHiddenChanged(enemy.isHidden);
        }
    }

    private FoeInvincibleSkillStatus Status
    {
        get => _status;
        set
        {
            // A trigger during Anime1 ends here and doesn't restart the fade; one during Anime2 or
            // Anime3 starts again from Anime1.
            if (_status == value)
                return;

            _status = value;
            currentDelay = 0;
            switch (value)
            {
                case FoeInvincibleSkillStatus.Prepare:
                    visible = false;
                    invincible = false;
                    break;
                case FoeInvincibleSkillStatus.Anime1:
                    visible = true;
                    invincible = true;
                    delay = FadeInTime;
                    SetAlpha(0);
                    break;
                case FoeInvincibleSkillStatus.Anime2:
                    // What the two fades leave over: an invincibleTime of 2 gives 2 - 1/6 - 1/3 =
                    // 1.5 seconds. At 0.5 or less nothing is left, and the next update ends the
                    // phase.
                    delay = invincibleTime - FadeInTime - FadeOutTime;
                    break;
                case FoeInvincibleSkillStatus.Anime3:
                    delay = FadeOutTime;
                    break;
                case FoeInvincibleSkillStatus.Over:
                    // Runs the setter a second time, which hides the glow and ends the
                    // invincibility, so Over never lasts.
                    Status = FoeInvincibleSkillStatus.Prepare;
                    break;
            }
        }
    }

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        // Written to the field, because a skill that was stopped is still in Prepare and the
        // setter would ignore the assignment below.
        _status = FoeInvincibleSkillStatus.None;
        enemy.hiddenChangedEvent += OnHiddenChanged;
        enemy.triggerInvincibleEvent += OnInvincible;
        Status = FoeInvincibleSkillStatus.Prepare;
    }

    public override void stop(bool dispose)
    {
        Status = FoeInvincibleSkillStatus.Over;
        enemy.hiddenChangedEvent -= OnHiddenChanged;
        enemy.triggerInvincibleEvent -= OnInvincible;
        sa?.removeFromParent();
        shadowSa?.removeFromParent();
        sa = shadowSa = null;
        base.stop(dispose);
    }

    public override void update(float dt)
    {
        base.update(dt);
        if (_status is FoeInvincibleSkillStatus.None or FoeInvincibleSkillStatus.Prepare)
            return;

        if (sa != null)
            sa.xy = enemy.footCenter;
        if (shadowSa != null)
            shadowSa.xy = enemy.footCenter;
        currentDelay += dt;
        if (_status == FoeInvincibleSkillStatus.Anime1)
            SetAlpha(currentDelay / delay);
        else if (_status == FoeInvincibleSkillStatus.Anime3)
            SetAlpha(1 - currentDelay / delay);
        // Relies on the order of the enum. One update moves on by one phase at most, and the
        // setter drops any surplus time.
        if (currentDelay >= delay)
            Status++;
    }

    private void OnInvincible()
    {
        // Most foes never need it, so the glow is only made for those who do.
        sa ??= Glow("skill1", SortingLayer.Unit, 0);
        shadowSa ??= Glow("skill2", SortingLayer.GroundEffect, -1);
        invincibleTime = enemy.invincibleTime;
        Status = FoeInvincibleSkillStatus.Anime1;
    }

    private SkeletonAnimation? Glow(string anime, string layer, int order)
    {
        if (SkeletonAnimation_Init.getSkeletonAnimation("eft_skill_45") is not { } glow)
            return null;

        // A sibling of the foe's node, not its child, so update has to carry the position along.
        enemyNode.parent!.addChild(glow);
        glow.scale = 1;
        glow.zLayer = layer;
        glow.zOrder = order;
        glow.enableSort = true;
        glow.xy = enemy.footCenter;
        glow.setAnimation(anime, true);
        return glow;
    }

    private void SetAlpha(float alpha)
    {
        alpha = Math.Clamp(alpha, 0, 1);
        sa?.setAlpha(alpha);
        shadowSa?.setAlpha(alpha);
    }

    private void OnHiddenChanged(bool hidden)
    {
        if (sa != null)
            sa.visible = !hidden && _visible;
        if (shadowSa != null)
            shadowSa.visible = !hidden && _visible;
    }
}

/// <summary>
/// The order is the course of a round, since update adds one to reach the next phase.
/// </summary>
public enum FoeInvincibleSkillStatus
{
    None,
    Prepare,

    /// <summary>Fades in.</summary>
    Anime1,

    Anime2,

    /// <summary>Fades out.</summary>
    Anime3,

    Over,
}
