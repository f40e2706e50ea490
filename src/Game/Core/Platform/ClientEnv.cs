namespace Game.Core;

/// <summary>For whom a build is made.</summary>
public enum ClientEnv { Dev, Testing, Preview, Production }
