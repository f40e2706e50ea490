namespace Game.UI;

/// <summary>Reads the layout of a part of a screen.</summary>
public static class UIToCCNodeObject
{
    /// <param name="instanceData">Gets everything but its own name and number, which only the caller knows.</param>
    /// <param name="source">The element in whose space positions are given.</param>
    public static void GetInstanceData(UIObject obj, UIToCCNodeInstanceData instanceData, UIObject source)
    {
        instanceData.pos = obj.ConvertTo(Vector2.Zero, source);
        instanceData.scale = obj.Scale;
        instanceData.size = obj.Size;
        instanceData.pivot = obj.Pivot;
        if (obj is not UIComponent component)
            return;

        foreach (var child in component.Children)
        {
            var data = new UIToCCNodeInstanceData { name = child.Name, zOrder = instanceData.children.Count + 1 };
            GetInstanceData(child, data, source);
            instanceData.children.Add(data);
        }
    }
}
