using Engine.Collision;

namespace Game.Battle;

/// <summary>
/// The root node of a battle, which also drives it: in each frame and each physics step it first raises its event and then
/// updates all nodes below it. Places in the field and in the physics world are in its space, so a shake of the view moves no
/// hits.
/// </summary>
public sealed class BattleScene : CCNode
{
    /// <summary>Raised before any other node is updated, with the game time of the frame in seconds.</summary>
    public event Action<float>? updateEvent;

    public event Action<float>? midUpdateEvent;

    public event Action<float>? lateUpdateEvent;

    /// <summary>Raised before each physics step.</summary>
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
            // A node that removed itself is no longer in the chain: the node after it now follows the one before.
            node = node.parentExist || node == this ? node.next : before?.next;
        }
    }
}
