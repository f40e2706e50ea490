namespace Game.Battle;

/// <summary>How a unit is drawn.</summary>
public enum UnitAnimeType
{
    None,
    Sprite,
    Skeleton,
    SpriteRenderer,
}
