namespace Game.Core;

/// <summary>The environment for which a build is made.</summary>
public enum ClientEnv { Dev, Testing, Preview, Production }
