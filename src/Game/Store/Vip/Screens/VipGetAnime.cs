/*
 * Hands the starting level and points to the banner node, and keeps that node hidden from
 * construction until start shows it and runs the base animation.
 */
using VipUI;

namespace Game.Store;

/// <summary>Announces gained VIP points.</summary>
public sealed class VipGetAnime : BannerAnime<VipGetNode>
{
    public VipGetAnime(int startLevel, int startPoint, int deltaPoint) : base(VipGetNode.CreateInstance())
    {
        if (node == null)
            return;

        node.reload(educationNode, startLevel, startPoint, deltaPoint);
        node.Visible = false;
    }

    public override void start()
    {
        node?.Visible = true;
        base.start();
    }
}
