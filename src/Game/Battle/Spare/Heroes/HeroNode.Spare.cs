namespace Game.Battle;

partial class HeroNode
{
    public void changeHeroSa(float direction)
    {
        sa?.scaleX = direction;
    }

    /// <summary>An area of this size around the hero's feet.</summary>
    public Rect getContactArea(Vector2 sz) => new(x - sz.X / 2, y - height / 2 - sz.Y / 2, sz.X, sz.Y);

    public Vector2 getCenterPos(INode targetNode) => sa.PointOf("center", targetNode);

    public Vector2 getCenterPos(UIObject target) => sa.PointOf("center", target);
}
