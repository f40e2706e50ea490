using Engine.Collision;

namespace Game.Battle;

/// <summary>
/// The root of all that is seen of a battle, and its clock: each frame and each step of physics it first tells those who run the
/// battle, then walks through all nodes below it. Places on the field and everything physics says are in its space, so that it may
/// shake without anybody being hit.
/// </summary>
public sealed class BattleScene : CCNode
{
    /// <summary>Raised before any other node is updated, with the seconds that the game moves on.</summary>
    public event Action<float>? updateEvent;

    public event Action<float>? midUpdateEvent;

    public event Action<float>? lateUpdateEvent;

    /// <summary>Raised before each step of physics.</summary>
    public event Action<float>? fixedUpdateEvent;

    public CCNode shakeContainer { get; private set; } = null!;

    public BattleContainer container { get; private set; } = null!;

    public CCNode bgNode => container.bgNode;

    public CCNode bgEffectNode => container.bgEffectNode;

    public CCNode downEffectNode => container.downEffectNode;

    public CCNode foeNode => container.foeNode;

    public CCNode npcNode => container.npcNode;

    public CCNode heroNode => container.heroNode;

    public CCNode bulletNode => container.bulletNode;

    public CCNode effectNode => container.effectNode;

    public CCNode fgNode => container.fgNode;

    public CCNode uiNode => container.uiNode;

    protected override int PassOrder => 0;

    public override void initialize()
    {
        base.initialize();
        Physics.Space = tf;
        zLayer = SortingLayer.Default; // what is put on the field takes it over
        shakeContainer = node<CCNode>();
        addChild(shakeContainer, 1, "ShakeContainter");
        container = node<BattleContainer>();
        shakeContainer.addChild(container, 1, "Containter");
        container.size = BattleUtils.Instance.designSize;
        onEnter();
    }

    public override void update(float dt) => updateEvent?.Invoke(dt);

    public override void midUpdate(float dt) => midUpdateEvent?.Invoke(dt);

    public override void lateUpdate(float dt)
    {
        BattleUtils.Instance.refreshZorder(false, this);
        lateUpdateEvent?.Invoke(dt);
    }

    public override void fixedUpdate(float dt)
    {
        fixedUpdateEvent?.Invoke(dt);
        base.fixedUpdate(dt);
    }

    public override void onDestroy()
    {
        onExit();
        if (Physics.Space == tf)
            Physics.Space = null;
        base.onDestroy();
    }

    protected override void OnFrame()
    {
        Walk(static (node, dt) => node.iterateBeginUpdate(dt), Time.Delta);
        Walk(static (node, dt) => node.iterateUpdate(dt), Time.Delta);
        Walk(static (node, dt) => node.iterateMidUpdate(dt), Time.Delta);
        Walk(static (node, dt) => node.iterateActualUpdate(dt), Time.Delta);
    }

    protected override void OnFixedStep() => Walk(static (node, dt) => node.iterateFixedUpdate(dt), Time.FixedStep);

    private void Walk(Action<INode, float> step, float dt)
    {
        for (INode? node = this; node != null;)
        {
            var before = node.prev;
            step(node, dt);
            // A node that took itself away has left the chain: what followed it now follows the one before.
            node = node.parentExist || node == this ? node.next : before?.next;
        }
    }
}
