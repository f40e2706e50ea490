namespace Game.State;

/// <summary>The state hub: what the screens read and do goes through here. Each feature adds a file of its own.</summary>
// TODO: state hub
public partial class EducationData;
