namespace Game.Battle;

/// <summary>The stars that circle over a stunned unit.</summary>
/// <param name="placeOn">Finds their place on a layer of the screen; without it, they are over the unit's head.</param>
public sealed class StunStars(HealthUnit unit, Func<UIObject, Vector2>? placeOn = null)
{
    private const float AboveHead = 24;

    /// <summary>A hero who knocks down a whole crowd leaves a lot of stars.</summary>
    private const float Size = 0.7f;

    private SkeletonAnimation? figure;

    public void Show()
    {
        if (figure != null)
            return;

        figure = SkeletonAnimation_Init.getSkeletonAnimationGGraph("eft_skill_16", scale: Size);
        if (figure?.graph is not { } graph)
            return;

        unit.mainNode.battleNode.enemyUINode.AddChild(graph);
        figure.setAnimation("skill1", true);
        Follow();
    }

    /// <summary>Keeps the stars over the unit. Called in each frame.</summary>
    public void Follow()
    {
        if (figure?.graph is not { Parent: { } layer } graph)
            return;

        graph.Visible = !unit.isHidden;
        graph.Position = placeOn?.Invoke(layer) ?? unit.getHeadXY(layer, new Vector2(0, -AboveHead));
    }

    public void Remove()
    {
        figure?.graph?.Dispose();
        figure = null;
    }
}
