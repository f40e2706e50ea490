namespace Engine.Figures;

/// <summary>An event within an animation: "event.atk.trigger", or "event.sfx.play" with the sound's id as text.</summary>
public sealed record AnimationEvent(string Name, string? Text = null);
