namespace GalleryUI;

/// <summary>
/// The window of the gallery's equipment screen. A layout leaves an empty graph where a figure stands; code puts it there.
/// </summary>
public sealed partial class EquipmentBody
{
    /// <summary>The hero with a sword.</summary>
    private const string Hero = "hero3";

    protected override void OnCreated() => SkeletonAnimation_Init.getSkeletonAnimationGGraph(Hero, hero, 1.8f)?.setAnimation("hold", true);
}
