namespace Game.Battle;

/// <summary>Marks the ground that a foe is about to strike.</summary>
public partial class Foe
{
    public UnitWarningObject warningObject { get; private set; } = null!;

    private void prepareWarning() => warningObject = new UnitWarningObject { unit = this };

    private void startWarning()
    {
        warningObject.start();
        warningObject.rangeType = FoeRangeType.rect;
    }

    private void updateWarning(float dt) => warningObject.update(dt);

    private void stopWarning() => warningObject.stop();
}
