/*
 * Creates an effect node with a figure when the skill starts, and ends the skill once the length
 * of its animation has passed. startWithUnit resets the times and calls startWithEffect, which
 * asks getEffectConfig for the figure, places the node and subscribes to the unit's movement and
 * hiding. enableUpdate counts the time, and stop undoes the subscriptions and removes the node.
 * Subclasses change the course through the virtual properties and getEffectConfig.
 */
namespace Game.Battle;

/// <summary>A visual effect on a unit, which ends with its animation.</summary>
public abstract class UnitEffectSkill : HealthUnitBaseSkill
{
    public EffectNode? effectNode { get; private set; }

    public SkeletonAnimation? sa { get; private set; }

    /// <summary>The key of the effect's figure.</summary>
    public string effectKey { get; protected set; } = "";

    public string effectAni { get; protected set; } = "";

    /// <summary>
    /// Like the key and the animation, it is read once by startWithEffect, so it must be set in
    /// getEffectConfig.
    /// </summary>
    public float effectScale { get; protected set; } = 1;

    /// <summary>Duration in seconds.</summary>
    public float delay { get; protected set; }

    public float currentDelay { get; private set; }

    public virtual CCNode parentNode => battleScene.effectNode;

    /// <summary>
    /// Even a looping effect ends after delay, which is one length of the animation unless a
    /// subclass changes it.
    /// </summary>
    public virtual bool loop => true;

    /// <summary>Whether the effect moves with the unit.</summary>
    public virtual bool follow => true;

    public virtual bool containEffect => true;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        currentDelay = 0;
        delay = 0;
        startWithEffect();
    }

    /// <summary>Defines the effect's figure and animation.</summary>
    public virtual void getEffectConfig()
    {
        effectKey = effectAni = "";
        effectScale = 1;
    }

    public virtual void onPositionChanged() => effectNode!.xy = unit.getXYBySkinOffset();

    public virtual void onChangedHiddenEvent(bool hidden) => effectNode!.visible = !hidden;

    public virtual void startWithEffect()
    {
        // Without an effect delay stays 0, so the first update ends the skill unless a subclass
        // sets a longer time.
        if (!containEffect)
            return;

        getEffectConfig();
        effectNode = EffectNode.take();
        parentNode.addChild(effectNode);
        sa = effectNode.PutFigure(effectKey, default, SortingLayer.UnitEffect, scale: effectScale);
        if (sa != null)
        {
            sa.visible = true;
            delay = sa.setAnimation(effectAni, loop);
        }

        effectNode.scaleX = unit.scaleX;
        // Places the node once, also for effects that don't follow the unit.
        onPositionChanged();
        if (follow)
            unit.node.onPositionChanged += onPositionChanged;
        healthUnit!.hiddenChangedEvent += onChangedHiddenEvent;
        // The event only reports later changes, so a unit that is already hidden needs this call.
        onChangedHiddenEvent(healthUnit.isHidden);
    }

    public override void enableUpdate(float dt)
    {
        currentDelay += dt;
        if (currentDelay >= delay)
            normalOver = true;
    }

    public override void stop(bool dispose)
    {
        // Tests the node and not containEffect, so it undoes just what startWithEffect did. follow
        // must still have the value it had at the start, or the handler would stay subscribed.
        if (effectNode != null)
        {
            if (follow && unit.nodeExist)
                unit.node.onPositionChanged -= onPositionChanged;
            healthUnit!.hiddenChangedEvent -= onChangedHiddenEvent;
            effectNode.removeFromParent();
        }

        effectNode = null;
        sa = null;
        base.stop(dispose);
    }
}
