namespace EducationUI;

/// <summary>The flask of a drinking foe, which shows how drunk he is.</summary>
public partial class JiuhuNode
{
    private SkeletonAnimation? sa;

    /// <summary>Plays the effect for a full flask.</summary>
    public void runEffect()
    {
        if (sa == null && SkeletonAnimation_Init.getSkeletonAnimationGGraph("eft_skill_108") is { graph: { } graph } burst)
        {
            sa = burst;
            AddChild(graph);
            graph.Position = Size / 2;
        }

        sa?.setAnimation("skill1", false);
    }

    protected override void OnCreated() => Scale = new Vector2(1.5f);
}
