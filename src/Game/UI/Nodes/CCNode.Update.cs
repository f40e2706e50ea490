namespace Game.UI;

/// <summary>
/// The updates of a node. The battle scene goes through the linked list once for each of these passes; only lateUpdate is called by the
/// engine, for every node whose class overrides it.
/// </summary>
public partial class CCNode
{
    public void iterateBeginUpdate(float dt) => beginUpdate(dt);

    public void iterateUpdate(float dt) => update(dt);

    public void iterateMidUpdate(float dt) => midUpdate(dt);

    public void iterateFixedUpdate(float dt) => fixedUpdate(dt);

    public void iterateLateUpdate(float dt) => lateUpdate(dt);

    public void iterateActualUpdate(float dt) => actualUpdate(dt);

    public virtual void beginUpdate(float dt) { }

    public virtual void update(float dt) { }

    public virtual void midUpdate(float dt) { }

    /// <summary>Called before each physics step.</summary>
    public virtual void fixedUpdate(float dt)
    {
        if (!_velocityDirty || attachBody == null || _parent == null)
            return;

        attachBody.Velocity = _parent.tf.DirectionToWorld(_velocity);
        _velocityDirty = false;
    }

    public virtual void lateUpdate(float dt) { }

    /// <summary>Does nothing: a node is moved at once.</summary>
    public void actualUpdate(float dt) { }

    [PassesOnTo(nameof(lateUpdate))]
    protected override void OnLateFrame() => lateUpdate(Time.Delta);
}
