namespace Engine.Figures;

/// <summary>What an animation says when it reaches a point: "event.atk.trigger", or "event.sfx.play" with the sound's id as text.</summary>
public sealed record AnimationEvent(string Name, string? Text = null);
