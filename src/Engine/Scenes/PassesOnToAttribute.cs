namespace Engine.Scenes;

/// <summary>
/// Marks a frame callback that only calls another method of the same class. Subclasses are left out of the pass until they override
/// that method.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class PassesOnToAttribute(string method) : Attribute
{
    public string Method { get; } = method;
}
