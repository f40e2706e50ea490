/*
 * Gives units overridable defaults for taps, attack values, placement and drawing order. Members
 * that use the node check nodeExist first: without a node, reads give 0 or null and writes are
 * dropped. Several virtual members do nothing or return a fixed value until a subclass overrides
 * them.
 */
namespace Game.Battle;

partial class Unit
{
    /// <summary>Called when the player taps the unit.</summary>
    public virtual void click()
    {
        // Units that need no state machine ignore taps, and stateMachine is not touched for them.
        if (needStateMachine)
            stateMachine.click();
    }

    public void OnContact(string name, Contact2D contact) => invokeContact(name, contact);

    public NotificationCenter noticeCenter => mainNode.noticeCenter;

    public virtual double baseAttack => 0;

    /// <summary>
    /// Follows baseAttack, so a subclass that overrides only baseAttack changes both.
    /// </summary>
    public virtual double attack => baseAttack;

    public virtual void triggerExit() => exitEvent.Tell();

    public float fixRadian => FloatConvert.toRadian(fixRotation);

    public void setBodyVelocity(Vector2 speed) => velocity = speed;

    public void setBodyVelocity(float x, float y) => velocity = new Vector2(x, y);

    public virtual void resetBodyPosition(Vector2 position) => setBodyPosition(position);

    public virtual void resetRadian(float radian) { }

    public virtual void updateScaleY(float rate)
    {
        // Abs drops the old sign, so the sign of the rate alone decides the flip: scaleY -2
        // becomes 2 at rate 1 and -2 at rate -1. Sizes multiply over repeated calls: 0.5 twice
        // leaves a quarter.
        if (nodeExist)
            node.scaleY = MathF.Abs(node.scaleY) * rate;
    }

    public virtual void updateScaleByScale(float scale) { }

    public virtual bool checkInCheckArea(Vector2 point) => checkInArea(point);

    public SceneObject? gameObject => nodeExist ? node.go : null;

    public virtual string zLayer => "";

    public virtual int zOrder
    {
        get => nodeExist ? node.zOrder : 0;
        set
        {
            if (nodeExist)
                node.zOrder = value;
        }
    }

    public virtual float radian
    {
        get => nodeExist ? node.radian : 0;
        set
        {
            if (nodeExist)
                node.radian = value;
        }
    }

    /// <summary>Where the effect of a hit is shown.</summary>
    public virtual Vector2 getHurtXY(UIObject target, Vector2 offset = default) => Vector2.Zero;

    public virtual Vector2 getFootXY(UIObject target, Vector2 offset = default) => Vector2.Zero;

    public virtual Vector2 getFootXY(INode target, Vector2 offset = default) => Vector2.Zero;

    /// <summary>Updates the drawing order of units for which it can change.</summary>
    protected void updateSortGroup(float dt)
    {
        // While sortGroup is null the dirty flag stays set, so the order is still applied once a
        // group exists.
        if (!sortGroupDirty || sortGroup == null)
            return;

        sortGroupDirty = false;
        sortGroup.SortingOrder = sortGroupSortOrder;
    }
}
