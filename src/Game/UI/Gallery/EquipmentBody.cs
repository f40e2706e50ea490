namespace GalleryUI;

/// <summary>
/// The window of the gallery's equipment screen. The layout leaves an empty graph, into which code puts the figure.
/// </summary>
public sealed partial class EquipmentBody
{
    /// <summary>The figure of the hero with a sword.</summary>
    private const string Hero = "hero3";

    protected override void OnCreated() => SkeletonAnimation_Init.getSkeletonAnimationGGraph(Hero, hero, 1.8f)?.setAnimation("hold", true);
}
