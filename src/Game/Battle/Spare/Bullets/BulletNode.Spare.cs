namespace Game.Battle;

partial class BulletNode
{
    /// <param name="direction">1 faces right, -1 left.</param>
    public void setDirection(int direction)
    {
        scaleX = direction;
        scaleY = 1;
    }
}
