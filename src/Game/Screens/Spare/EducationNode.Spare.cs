/*
 * Gives access to the battle's cameras, start and reset animations, overlay layers and small
 * pooled elements. Each pop and push pair passes the same GObjectStack id, so an element has to go
 * back through the push that matches its pop. Effect nodes don't use these ids: the pop asks
 * CCNode for a node by type name, and the push only detaches it from its parent.
 */
namespace EducationUI;

partial class EducationNode
{
    /// <summary>The camera before the first battle.</summary>
    public FollowCamera? educationCamera => BattleCameraRig.Current?.EducationCamera;

    public CameraShake? shake => battleCamera?.Get<CameraShake>();

    public EffectNode popEffectNode() => CCNode.node<EffectNode>(nameof(EffectNode));

    public void pushEffectNode(EffectNode node) => node.removeFromParent();

    public void stopGameStartAni() => battleUINode.gameStartAni.Stop();

    public void playGameResetAni(Action onComplete) => battleUINode.gameRestAni.Play(onComplete);

    public void stopGameResetAni()
    {
        // This node and battleUINode each have a gameRestAni, and playGameResetAni starts only the
        // second; here both are stopped.
        gameRestAni.Stop();
        battleUINode.gameRestAni.Stop();
    }

    // Layers of the screen that lie directly over the field.
    public UIComponent downLayer => battleNode.stageNode.downLayer;

    public UIComponent numberLayer => battleNode.stageNode.numberLayer;

    public WeaponCountNode? popWeaponCountNode() => popGObject<WeaponCountNode>(GObjectStack.WeaponCountNodeId);

    public void pushWeaponCountNode(WeaponCountNode? node) => pushGObject(node, GObjectStack.WeaponCountNodeId);

    public CountdownNode? popCountdownNode() => popGObject<CountdownNode>(GObjectStack.CountdownNodeId);

    public void pushCountdownNode(CountdownNode? node) => pushGObject(node, GObjectStack.CountdownNodeId);

    public WeaponEffectNode? popWeaponEffectNode() => popGObject<WeaponEffectNode>(GObjectStack.WeaponEffectNodeId);

    public void pushWeaponEffectNode(WeaponEffectNode? node) => pushGObject(node, GObjectStack.WeaponEffectNodeId);

    /// <summary>The colour is reset to red.</summary>
    public WarningEffectNode? popWarningEffectNode()
    {
        var node = popGObject<WarningEffectNode>(GObjectStack.WarningEffectNodeId);
        // Set on each pop, so that a colour left from an earlier use doesn't show again.
        node?.type.SelectedPage = "red";
        return node;
    }

    public void pushWarningEffectNode(WarningEffectNode? node) => pushGObject(node, GObjectStack.WarningEffectNodeId);
}
