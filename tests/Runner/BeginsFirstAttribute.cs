/// <summary>
/// Marks one of the classes that take longest. They begin first, so that no process is left with one when the others have ended.
/// </summary>
[AttributeUsage(AttributeTargets.Class)]
internal sealed class BeginsFirstAttribute : Attribute;
