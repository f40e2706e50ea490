namespace Game.Battle;

partial struct Contact2D
{
    /// <summary>Sets whether the other collider is solid or lets everything pass.</summary>
    public void setEnabled(bool enabled)
    {
        otherCollider?.IsTrigger = !enabled;
    }
}
