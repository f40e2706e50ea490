namespace Game.Meta;

/// <summary>A task, whose steps come one after another.</summary>
// TODO: tasks
public sealed class TaskConfig : NSConfigObject;
