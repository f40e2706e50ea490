namespace Engine.Scenes;

/// <summary>
/// For a frame callback that does nothing but call another method of the same class: it costs its subclasses nothing until they
/// override that method.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class PassesOnToAttribute(string method) : Attribute
{
    public string Method { get; } = method;
}
