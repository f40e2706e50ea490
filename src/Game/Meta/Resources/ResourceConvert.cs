namespace Game.Meta;

public static class ResourceConvert
{
    /// <summary>Whether the resource is a chip, from which equipment is made.</summary>
    public static bool isChip(int id) =>
        id is >= Resource.Q0WChip and <= Resource.Q5EChip or >= Resource.Q0FistChip and <= Resource.Q5RingChip;
}
