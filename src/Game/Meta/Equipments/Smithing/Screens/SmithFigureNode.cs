/*
 * Keeps the smith's skeleton in step with strikeAni: Strike starts the first movement and the
 * animation, whose hooks then play the blow at "swing" and go back to the resting pose at "rest".
 */
namespace EquipmentUI;

/// <summary>The smith, 錘二娘, at her anvil.</summary>
public partial class SmithFigureNode
{
    private const string Figure = "enemy3550";
    private const float FigureScale = 1.05f;

    private SkeletonAnimation? sa;

    public void Strike()
    {
        sa?.setAnimation("atkpre1", false);
        strikeAni.Play();
    }

    protected override void OnCreated()
    {
        sa = SkeletonAnimation_Init.getSkeletonAnimationGGraph(Figure, graph, FigureScale);
        strikeAni.SetHook("swing", () => sa?.setAnimation("atk1", false));
        strikeAni.SetHook("rest", Rest);
        Rest();
    }

    private void Rest() => sa?.setAnimation("hold", true);
}
