namespace Game.Battle;

partial class HealthShowObject
{
    /// <summary>Whether the bar is always hidden. This wins over <see cref="forceShow"/>.</summary>
    public bool disappear
    {
        get => _disappear;
        set
        {
            _disappear = value;
            updateShow();
        }
    }

    public void hide() => forceShow = false;
}
