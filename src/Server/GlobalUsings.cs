global using Messages;
global using Microsoft.Data.Sqlite;
